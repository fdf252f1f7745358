using UIFramework;

namespace MatchGame;

/// <summary>Catches the stars that a level has brought.</summary>
public sealed class StarChestEntrance() : ChestEntrance(ProConst.MESSAGE_UPDATE_STAR_CHEST, ProConst.MESSAGE_STRATR_STAR_CHEST)
{
    /// <summary>A level gives so many golden stars; a hard one more of another kind.</summary>
    private const int Golden = 3, Most = 6;

    /// <summary>With its end the last star is in the chest; empty while nothing flies.</summary>
    private string last = "";

    protected override ChestServices Chest => Stars;

    private static StarChestServices Stars => ServiceMgr.Get<StarChestServices>();

    public override void MessageUpdate(object? value)
    {
        last = "";
        int before = Stars.initNum, now = Math.Min(Stars.endNum, Most);
        if (before >= now)
        {
            Tell();
            return;
        }
        RemoveButtonObjectEvent(_Entrance);
        int golden = Math.Min(now, Golden) - before;
        if (golden > 0) Fly("starcoin", golden);
        if (now > Golden) Fly("starrainbow", now - Math.Max(before, Golden));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _Gift.Completed += (_, clip) =>
        {
            if (clip != last) return;
            last = "";
            SoundMgr.GetInstance().PlayAudioEffect("icon_collect");
            Grow(Tell);
        };
    }

    private static void Tell() => SendMessage(ProConst.MESSAGE_MAIN_ICON_SERVICES);

    private void Fly(string kind, int count)
    {
        if (last.Length == 0) _Gift.Set(0, kind + count, loop: false);
        else _Gift.Queue(0, kind + count, loop: false);
        _Gift.Queue(0, "caught", loop: false);
        last = kind + count;
    }
}
