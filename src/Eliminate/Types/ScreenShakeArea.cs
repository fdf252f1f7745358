namespace EliminateModule;

/// <summary>What shakes the screen; each has a camera movement of its own.</summary>
public enum ScreenShakeArea
{
    None = 0,
    UI_Prop1 = 1,
    UI_Prop2 = 2,
    UI_Prop3 = 3,
    UI_Prop4 = 4,
    Exchange = 5,
    Bomb = 6,
    Horizon = 7,
    Vertical = 8,
    Missile = 9,
    TwoExchange = 10,
    TwoBomb = 11,
    BombLine = 12,
    BombExchange = 13,
    Rocket = 14,
    UFO = 15,
}
