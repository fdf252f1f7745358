using System.Numerics;

namespace Engine.Tests;

/// <summary>Plays with assets/templates/test_page.xml. Places are canvas units from the middle of the screen.</summary>
public sealed class TestPageTests
{
    private readonly Scene scene = new() { Assets = new Assets() };
    private readonly SceneObject page;
    private readonly ScrollArea list;
    private readonly ScrollArea strip;
    private int taken;

    public TestPageTests()
    {
        new SceneObject("camera").Add<Camera>().Size = 6.4f;
        page = scene.Assets.Load<SceneObject>("templates/test_page/test_everything")!.Copy(Canvas.CreateRoot("canvas").Object);
        list = page.Find("inner/list")!.Get<ScrollArea>()!;
        strip = Row("1").Find("strip")!.Get<ScrollArea>()!;
        foreach (var button in page.GetAll<Button>()) button.Clicked += () => taken++;
        for (int i = 0; i < 10; i++) scene.Step();
    }

    private SceneObject Row(string name) => list.Content!.Object.Find(name)!;

    private static Vector2 PlaceOf(SceneObject item) => new Vector2(item.Position.X, item.Position.Y) / Canvas.Unit;

    [Fact]
    public void All_lies_as_the_tree_says()
    {
        var row = Row("2");
        var seen = scene.DrawList.Renderers.Select(renderer => renderer.Object).Where(item => item.Parent == row || item == row || item.Parent == page).Select(item => item.Name);
        Assert.Equal("2 bear strip gauge shine take title tip", string.Join(' ', seen));
    }

    [Fact]
    public void A_list_in_a_list_takes_the_drags_along_it_and_leaves_the_others()
    {
        var place = PlaceOf(strip.Object);
        Drag(place, new Vector2(-80, 10));
        Assert.True(strip.Content!.AnchoredPosition.X < -50);
        Assert.Equal(0, list.Content!.AnchoredPosition.Y);
        float along = strip.Content.AnchoredPosition.X;
        Drag(place, new Vector2(10, 120));
        Assert.True(list.Content.AnchoredPosition.Y > 80);
        Assert.Equal(along, strip.Content.AnchoredPosition.X);
        Assert.Equal(0, taken);
    }

    [Fact]
    public void Buttons_answer_unless_the_tip_lies_over_them()
    {
        Drag(PlaceOf(Row("1").Find("take")!), Vector2.Zero);
        Assert.Equal(1, taken);
        var below = PlaceOf(Row("4").Find("take")!);
        Assert.True(page.Find("tip")!.Area!.ContainsScreenPoint(ToScreen(below), scene.MainCamera!));
        Drag(below, Vector2.Zero);
        Assert.Equal(1, taken);
        page.Find("tip")!.SetActive(false);
        Drag(below, Vector2.Zero);
        Assert.Equal(2, taken);
    }

    private static Vector2 ToScreen(Vector2 place) => new Vector2(540, 960) + place * 1.5f;

    private void Drag(Vector2 from, Vector2 way)
    {
        scene.Input.PointerDown(1, ToScreen(from));
        scene.Step();
        for (int i = 1; i <= 8; i++)
        {
            scene.Input.PointerMoved(1, ToScreen(from + way * i / 8));
            scene.Step();
        }
        for (int i = 0; i < 20; i++) scene.Step(); // a finger that rests throws nothing
        scene.Input.PointerUp(1, ToScreen(from + way));
        for (int i = 0; i < 5; i++) scene.Step();
    }
}
