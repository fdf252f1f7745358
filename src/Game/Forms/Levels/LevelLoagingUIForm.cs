using UIFramework;

/// <summary>Covers the way into a level with a picture and a tip.</summary>
public sealed class LevelLoagingUIForm : BaseUIForm;
