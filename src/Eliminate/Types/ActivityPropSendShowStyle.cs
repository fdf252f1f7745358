namespace EliminateModule;

public enum ActivityPropSendShowStyle
{
    None = 0,
    Three1 = 1,
    Three2 = 2,
    Three3 = 3,
}
