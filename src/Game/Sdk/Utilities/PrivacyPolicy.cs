using UIFramework;

namespace MatchGame;

/// <summary>Whether the player agreed that data are gathered.</summary>
public static class PrivacyPolicy
{
    public const string TermsOfServiceUrl = "https://match-game.example/terms";
    public const string PrivacyPolicyUrl = "https://match-game.example/privacy";

    /// <summary>One of <see cref="State"/>.</summary>
    public static int PrivacyPolicyState
    {
        get => DataMgr.GetObjectData<int>(ProConst.PRIVACY_POLICY_STATE);
        private set => DataMgr.SaveObjectData(ProConst.PRIVACY_POLICY_STATE, value);
    }

    public static bool IsEu() => SdkUtils.This.IsEu();

    public static void Agree() => Answer(State.Agree);

    public static void DisAgree() => Answer(State.DisAgree);

    private static void Answer(int state)
    {
        PrivacyPolicyState = state;
        SdkUtils.This.SetPolicyResult(state == State.Agree);
    }

    public static class State
    {
        public const int UnDefine = 0;
        public const int Agree = 1;
        public const int DisAgree = 2;
    }
}
