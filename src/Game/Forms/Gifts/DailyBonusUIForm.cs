using UIFramework;

/// <summary>A gift for each day of the week.</summary>
public sealed class DailyBonusUIForm : BaseUIForm
{
    public void Init() { }
}
