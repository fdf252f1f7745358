/*
 * Translates an area of the board's effects into the name of an animator state, held in one field
 * for each area. It only looks the name up; playing the state is left to the caller.
 */
using Engine;

namespace EliminateModule;

/// <summary>The states of the camera's animator that shake the screen. An empty one does not.</summary>
public sealed class EliminateScreenShake : Component
{
    public string uiProp1 = "";
    public string uiProp2 = "";
    public string uiProp3 = "";
    public string uiProp4 = "";
    public string propExchange = "";
    public string propBomb = "";
    public string propHorizon = "";
    public string propVertical = "";
    public string propMissile = "";
    public string propTwoExchange = "";
    public string propTwoBomb = "";
    public string propBombLine = "";
    public string propExchangeBomb = "";
    public string itemRocket = "";
    public string itemUfo = "";

    /// <summary>
    /// An area without an arm gives the same empty name as a field that was never filled, so the
    /// caller has one case to check. A new area needs both a field and an arm here, or it silently
    /// shakes nothing.
    /// </summary>
    public string ShakeName(ScreenShakeArea area) => area switch
    {
        ScreenShakeArea.UI_Prop1 => uiProp1,
        ScreenShakeArea.UI_Prop2 => uiProp2,
        ScreenShakeArea.UI_Prop3 => uiProp3,
        ScreenShakeArea.UI_Prop4 => uiProp4,
        ScreenShakeArea.Exchange => propExchange,
        ScreenShakeArea.Bomb => propBomb,
        ScreenShakeArea.Horizon => propHorizon,
        ScreenShakeArea.Vertical => propVertical,
        ScreenShakeArea.Missile => propMissile,
        ScreenShakeArea.TwoExchange => propTwoExchange,
        ScreenShakeArea.TwoBomb => propTwoBomb,
        ScreenShakeArea.BombLine => propBombLine,
        ScreenShakeArea.BombExchange => propExchangeBomb,
        ScreenShakeArea.Rocket => itemRocket,
        ScreenShakeArea.UFO => itemUfo,
        _ => "",
    };
}
