using UIFramework;

/// <summary>Asks whether to leave the game.</summary>
public sealed class GameQuitUIForm : BaseUIForm;
