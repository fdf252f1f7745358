using Engine;
using UIFramework;

/// <summary>Covers the way into a level with a picture and a tip.</summary>
public sealed class LevelLoagingUIForm : BaseUIForm
{
    public Image _shape = null!;
    public Image _poper = null!;
    public Language _lauguage = null!;

    // As many of each: they belong together.
    public Sprite[] _shapeLise = [];
    public Sprite[] _poperLise = [];
    public int[] _lauguageLise = [];

    public override void Display()
    {
        base.Display();
        int index = Scene.Random.Below(_shapeLise.Length);
        _shape.Sprite = _shapeLise[index];
        _poper.Sprite = _poperLise[index];
        _lauguage.LauguageID = _lauguageLise[index];
    }
}
