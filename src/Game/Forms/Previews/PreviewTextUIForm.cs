using System.Numerics;
using UIFramework;

/// <summary>A bubble with a text that its caller has made.</summary>
public sealed class PreviewTextUIForm : BaseUIForm
{
    public enum PreviewDirection { Up, Down, Left, Right }

    public void Init(PreviewDirection direction, string text, Vector2 anchor) => CloseUIForm();
}
