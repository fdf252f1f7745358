using UIFramework;

/// <summary>Lives for coins or an advert.</summary>
public sealed class MoreLivesUIForm : BaseUIForm;
