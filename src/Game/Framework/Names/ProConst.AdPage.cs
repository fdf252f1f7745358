/*
 * Gives the places fixed texts, so that callers share one constant. Code compiled separately keeps
 * an old text until it is rebuilt.
 */
namespace UIFramework;

/// <summary>Where in the game an advert is offered.</summary>
public static partial class ProConst
{
    public const string AD_PAGE_ADD_LIFE = "addlife";
    /// <summary>
    /// Text and name differ here, so searching for one misses the other.
    /// </summary>
    public const string AD_PAGE_LEVEL_RESTART = "tryagain";
    public const string AD_PAGE_REVIVE = "revive";
    public const string AD_PAGE_SUCCESS = "success";
    public const string AD_PAGE_PAUSE = "pause";
    public const string AD_PAGE_FAIL = "fail";
    public const string AD_PAGE_SPIN = "spin";
    public const string AD_PAGE_LOGINDOUBLE = "logindouble";
    public const string AD_PAGE_FREEREWARDS = "freerewards";
    public const string AD_PAGE_PLAY = "play";
    public const string AD_PAGE_MYSTERYREWARDS = "mysteryrewards";
    public const string AD_PAGE_LEVELREWARDS = "levelrewards";
    public const string AD_PAGE_STARREWARDS = "starrewards";
    public const string AD_PAGE_WINREWARD = "winreward";
    public const string AD_PAGE_SPINDOUBLE = "spindouble";
    /// <summary>
    /// This text also begins the two below, so only comparing whole strings tells the three apart.
    /// </summary>
    public const string AD_PAGE_BOUNTYTREASURE = "bountytreasure";
    public const string AD_PAGE_BOUNTYTREASURE_A = "bountytreasure_a";
    public const string AD_PAGE_BOUNTYTREASURE_B = "bountytreasure_b";
}
