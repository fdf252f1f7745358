using Engine;

namespace MatchGame;

/// <summary>Whether testers play: they get the debug panel.</summary>
public sealed class TestModeInEditor
{
    public bool _TestModeInEditor { get; set; }

    public static TestModeInEditor GetInstance() => Scene.Current.Singleton<TestModeInEditor>();
}
