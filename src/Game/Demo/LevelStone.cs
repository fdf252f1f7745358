using System.Numerics;
using EliminateModule;
using Engine;

namespace MatchGame;

/// <summary>A level on the map: a stone with its number and stars.</summary>
public sealed class LevelStone : Component
{
    private static readonly Color lockedNumber = Color.Parse("#54467a");

    public Image picture = null!;
    public Text number = null!;
    public SceneObject stars = null!;

    public enum State { Done, Next, Locked }

    public void Show(int level, State state, LevelDifficulty difficulty, int starCount)
    {
        string name = state switch { State.Done => "done", State.Next => "current", _ => "locked" };
        string skin = difficulty switch { LevelDifficulty.Hard => "_hard", LevelDifficulty.SuperHard => "_super", _ => "" };
        picture.Sprite = Scene.Assets.Load<Sprite>($"art/map/level_{name}{skin}");
        picture.Object.Area!.SetSize(new(state == State.Next ? 132 : 108));
        number.Content = level.ToString();
        number.Look = state == State.Locked ? TextLook.Plain : TextLook.Headline;
        number.Color = state == State.Locked ? lockedNumber : Color.White;
        number.EdgeColor = Color.Parse(state == State.Next ? "#7a3d00" : "#06434f");
        number.FontSize = state switch { State.Next => 56, State.Done => 44, _ => 34 };
        stars.SetActive(state == State.Done);
        for (int i = 0; i < stars.Children.Count; i++)
            stars.Children[i].Get<Image>()!.Sprite = Scene.Assets.Load<Sprite>(i < starCount ? "art/icons/star" : "art/icons/star_empty");
    }

    /// <summary>They spring up one after the other.</summary>
    public void ShowNewStars()
    {
        for (int i = 0; i < stars.Children.Count; i++)
        {
            var star = stars.Children[i];
            star.KillTweens();
            star.LocalScale = new Vector3(0, 0, 1);
            star.ScaleTo(1, 0.25f).Ease(Ease.OutBack).Delay(0.1f * i);
        }
    }
}
