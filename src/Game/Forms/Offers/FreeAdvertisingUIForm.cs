using UIFramework;

/// <summary>Presents for adverts.</summary>
public sealed class FreeAdvertisingUIForm : BaseUIForm
{
    public void Init() { }
}
