using System.Numerics;

namespace Engine;

/// <summary>One choice of several. A click opens the list below it, a press elsewhere closes that.</summary>
public sealed class Dropdown : Control, IPointerClick, ISelect
{
    private SceneObject? list;

    /// <summary>Shows the present choice, and lends its font and colour to the list.</summary>
    public Text? Caption { get; set => Change(ref field, value); }

    public List<string> Options { get; set => Change(ref field, value); } = [];

    /// <summary>Ground of the list.</summary>
    public Color ListColor = Color.Parse("#ffdf9f");

    /// <summary>The index of the present choice.</summary>
    public int Value { get; set => Change(ref field, value); }

    /// <summary>The player chose another; setting <see cref="Value"/> says nothing.</summary>
    public event Action<int>? Changed;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!Responds) return;
        if (list.Exists()) Close();
        else Open();
    }

    void ISelect.OnDeselect() => Close();

    protected override void OnDisable() => Close();

    private void Open()
    {
        if (Object.Area is not { } area || Caption is null) return;
        list = new SceneObject("list", Object) { Layer = Object.Layer };
        var ground = list.Add<RectArea>();
        (ground.AnchorMin, ground.AnchorMax, ground.Pivot) = (Vector2.Zero, new Vector2(1, 0), new Vector2(0.5f, 1));
        ground.SizeDelta = new Vector2(0, area.Height * Options.Count);
        list.Add<Canvas>().SortingOrder = 30000;
        list.Add<Image>().Color = ListColor;
        list.Add<VerticalLayout>();
        for (int i = 0; i < Options.Count; i++)
        {
            int index = i;
            var row = new SceneObject(Options[i], list) { Layer = Object.Layer };
            row.Add<RectArea>().SizeDelta = area.Rect.Size;
            var text = row.Add<Text>();
            (text.Content, text.Font, text.FontSize, text.Color) = (Options[i], Caption.Font, Caption.FontSize, Caption.Color);
            row.Add<Button>().Clicked += () => Choose(index);
        }
        ground.RebuildLayout();
    }

    private void Choose(int index)
    {
        Close();
        if (index == Value) return;
        Value = index;
        Changed?.Invoke(index);
    }

    private void Close()
    {
        list?.SetActive(false);
        list?.Destroy();
        list = null;
    }

    protected override void Show()
    {
        if (Caption is not null && Value >= 0 && Value < Options.Count) Caption.Content = Options[Value];
    }
}
