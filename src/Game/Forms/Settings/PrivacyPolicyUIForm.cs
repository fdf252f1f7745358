using Engine;
using MatchGame;
using UIFramework;

/// <summary>A new player agrees to the terms. There is no other way out of it.</summary>
public sealed class PrivacyPolicyUIForm : BaseUIForm
{
    public SceneObject _TermsOfService = null!;
    public SceneObject _PrivacyPolicy = null!;
    public SceneObject _Accept = null!;

    protected override void OnCreate()
    {
        RigisterButtonObjectEvent(_TermsOfService, _ => Scene.Application.OpenPage(PrivacyPolicy.TermsOfServiceUrl));
        RigisterButtonObjectEvent(_PrivacyPolicy, _ => Scene.Application.OpenPage(PrivacyPolicy.PrivacyPolicyUrl));
        RigisterButtonObjectEvent(_Accept, _ =>
        {
            PrivacyPolicy.Agree();
            CloseUIForm();
        });
    }
}
