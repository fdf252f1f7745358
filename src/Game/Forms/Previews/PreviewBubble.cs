using System.Numerics;
using Engine;
using UIFramework;

/// <summary>
/// Base of the bubbles that point at what was tapped. They stay on the screen; a touch anywhere closes them, and also reaches
/// what lies there: nobody has to tap twice for a button.
/// </summary>
public abstract class PreviewBubble : BaseUIForm
{
    private const float Distance = 50, GrowTime = 0.18f;

    /// <summary>How far from the place that opened the bubble a touch still means the same.</summary>
    private const float Reach = 60;

    private Vector2 opened;

    private Vector2 Finger => Object.Area!.FromScreen(Scene.Input.PointerPosition, CanvasScreen.GetInstance().View);

    /// <summary>Fills the screen.</summary>
    public SceneObject _Btn = null!;

    /// <summary>Points upwards from a bubble that hangs below.</summary>
    public SceneObject _dialogue1 = null!;

    /// <summary>Points downwards from a bubble that stands above.</summary>
    public SceneObject _dialogue2 = null!;

    /// <summary>The bubble.</summary>
    public RectArea _dialoguebg2 = null!;
    public Text _Text = null!;

    public override void OnClose() => CloseUIForm();

    /// <summary>A touch on the bubble, or once more where it was opened, wants nothing but to close it.</summary>
    protected void Leave()
    {
        bool outside = !_dialoguebg2.ContainsScreenPoint(Scene.Input.PointerPosition, CanvasScreen.GetInstance().View) && Vector2.Distance(Finger, opened) > Reach;
        OnClose();
        if (outside) Scene.Pointers.PassOn();
    }

    protected void Place(bool above, Vector2 anchor)
    {
        opened = Finger;
        var place = new Vector3(anchor.X, anchor.Y + (above ? Distance : -Distance), 0);
        _dialoguebg2.Pivot = new Vector2(0.5f, above ? 0 : 1);
        _dialoguebg2.Object.LocalPosition = place;
        (above ? _dialogue2 : _dialogue1).LocalPosition = place;
        _dialogue1.SetActive(!above);
        _dialogue2.SetActive(above);
        _dialoguebg2.RebuildLayout();
        // The pointer stays where it is.
        _dialoguebg2.Object.LocalPosition += new Vector3(CoordinateTransformation.DeviationOutViewHorizontal(_dialoguebg2, Object.Area!), 0, 0);
        Grow();
    }

    private void Grow()
    {
        foreach (var part in (SceneObject[])[_dialoguebg2.Object, _dialogue1, _dialogue2])
        {
            part.KillTweens();
            part.LocalScale = new Vector3(0.6f, 0.6f, 1);
            part.ScaleTo(1, GrowTime).Ease(Ease.OutBack);
        }
    }
}
