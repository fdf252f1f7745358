using System.Numerics;
using Engine;

namespace MatchGame;

/// <summary>A landscape of the map with its level buttons.</summary>
public sealed class MapItem : Component
{
    private int _LevelBtnCount;

    /// <summary>Holds the buttons in the order of the path.</summary>
    public SceneObject _LevelBtnParent = null!;

    /// <summary>The landscape as a wide window sees it at both sides.</summary>
    public Sprite _Wide = null!;

    public Image? _Lights;

    /// <summary>Holds the ground, the landmarks on it, and who stands before them.</summary>
    public SceneObject _Painted = null!;

    private Image[] painted = [];
    private Landmark[] landmarks = [];

    public int LevelBtnCount => _LevelBtnCount;

    /// <param name="minLevel">The level of the first button.</param>
    public void Init(int minLevel, int maxIndex, int maxShowCount)
    {
        for (int i = 0; i < LevelBtnCount; i++) GetChildObj(i).Get<MapLevelBtn>()!.Init(minLevel + i, maxIndex, maxShowCount);
    }

    /// <param name="round">How often all landscapes have come before.</param>
    public void ShowRound(int round)
    {
        foreach (var landmark in landmarks) landmark.ShowRound(round);
    }

    public void Light(Color light)
    {
        foreach (var picture in painted) picture.Color = light;
    }

    public Vector3 GetChildVector(int n) => GetChildObj(n).LocalPosition;

    public float GetChildHigh() => Object.Area!.Height;

    public SceneObject GetChildObj(int n) => _LevelBtnParent.Children[n];

    protected override void OnCreate()
    {
        _LevelBtnCount = _LevelBtnParent.Children.Count;
        painted = [.. _Painted.GetAll<Image>()];
        landmarks = [.. _Painted.GetAll<Landmark>()];
    }
}
