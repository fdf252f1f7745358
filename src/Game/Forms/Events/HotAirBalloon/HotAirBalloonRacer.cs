/*
 * Fills a head and a name for one racer: the player's own come from the local profile items, a
 * rival's from the member data.
 */
using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>Face and name of somebody in the race.</summary>
internal static class HotAirBalloonRacer
{
    public static bool IsPlayer(string id) => id == HotAirBalloonScervices.OwnId;

    public static void Show(HeadItem head, NameItem name, string id, PersonHotAirBalloonData member, Color own, Color other)
    {
        if (IsPlayer(id))
        {
            head.Init(redDot: false);
            name.Init(own, NameItem.Golden);
            return;
        }
        head.Init(ServiceMgr.Get<HeadServices>().OfRival(member.HeadName), member.PassCheckVip);
        // Rivals' names are Base64 text; a missing one becomes an empty name.
        name.Init(Base64Helper.Base64Decode(member.UserNickName ?? ""), member.PassCheckVip, other, NameItem.Golden);
    }
}
