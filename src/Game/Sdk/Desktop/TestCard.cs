using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>A card over everything else, where a phone would show something of its own. Escape leaves it.</summary>
public sealed class TestCard : Component, IUpdate
{
    private const string OpenTag = "TestCard";

    public SceneObject panel = null!;
    public Text text = null!;
    public Slider? progress;
    public Button accept = null!;

    /// <summary>For trying out what the game does when the real thing fails.</summary>
    public Button? fail;

    /// <summary>All that lead away without it.</summary>
    public Button[] leave = [];

    public static bool IsOpen => Shown is not null;

    /// <summary>Null when there is none.</summary>
    public static TestCard? Shown => Scene.Current.FindByTag(OpenTag).FirstOrDefault()?.Get<TestCard>();

    public event Action? Accepted;

    public event Action? Failed;

    public event Action? Left;

    /// <summary>After each answer.</summary>
    public event Action? Closed;

    public static TestCard Open(string name)
    {
        ComponentTypes.Add(typeof(TestCard).Assembly);
        var card = Scene.Current.Assets.Load<SceneObject>($"templates/test_cards/{name}")!.Copy().Get<TestCard>()!;
        card.Object.Tag = OpenTag;
        return card;
    }

    /// <summary>For what the player should see: at once, or when the card has closed.</summary>
    public static void WhenGone(Action next)
    {
        if (Shown is { } card) card.Closed += next;
        else next();
    }

    /// <summary>For a form that can't wait: no card is seen until it closes.</summary>
    public static void MakeWay(BaseUIForm form)
    {
        if (Shown is not { } card) return;
        card.Object.SetActive(false);
        form.Hold(new HandOver(() =>
        {
            if (card.Exists()) card.Object.SetActive(true); // some go by themselves
        }));
    }

    public void Accept() => End(Accepted);

    public void Update()
    {
        if (Scene.Input.WasPressed(Key.Escape) && leave.Any(button => button.Object.ActiveInHierarchy)) End(Left);
    }

    protected override void OnCreate()
    {
        accept.Clicked += Accept;
        if (fail is not null) fail.Clicked += () => End(Failed);
        foreach (var button in leave) button.Clicked += () => End(Left);
        panel.SpringOpen();
    }

    /// <summary>One answer, however many buttons are pressed in the same step.</summary>
    private void End(Action? answer)
    {
        (Accepted, Failed, Left) = (null, null, null);
        Object.Destroy();
        answer?.Invoke();
        Closed?.Invoke();
    }
}
