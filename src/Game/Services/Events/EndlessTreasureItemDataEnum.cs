namespace MatchGame;

public enum EndlessTreasureItemDataEnum
{
    None,
    Open,
}
