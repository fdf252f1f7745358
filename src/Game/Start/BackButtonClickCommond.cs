using UIFramework;

namespace MatchGame;

/// <summary>What the back key does.</summary>
public sealed class BackButtonClickCommond
{
    public void Execute() { }

    public void BackButtonClickCallBack() { }
}
