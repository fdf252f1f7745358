using System.Numerics;

/// <summary>A bubble with a text that its caller has made.</summary>
public sealed class PreviewTextUIForm : PreviewBubble
{
    public enum PreviewDirection { Up, Down, Left, Right }

    /// <param name="direction">To the side it stays where it was.</param>
    public void Init(PreviewDirection direction, string text, Vector2 anchor)
    {
        _Text.Content = text;
        if (direction is PreviewDirection.Up or PreviewDirection.Down) Place(direction == PreviewDirection.Up, anchor);
    }

    protected override void OnCreate() => RigisterButtonObjectEvent(_Btn, _ => Leave());
}
