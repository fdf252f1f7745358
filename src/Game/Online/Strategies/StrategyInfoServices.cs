using Engine;
using Nimbrel.entry;

namespace MatchGame;

/// <summary>Hands what the server wants this player to see to the features that registered for it.</summary>
public sealed class StrategyInfoServices
{
    private readonly Dictionary<string, Action<string, DateTime>> m_contentDic = [];
    private readonly List<UserStrategyDate> m_userStrategies = [];

    /// <param name="action">Gets the content and its end.</param>
    public void Add(string id, Action<string, DateTime> action) => m_contentDic[id] = action;

    /// <summary>Forgets who registered, not what came.</summary>
    public void Clear() => m_contentDic.Clear();

    public void SetUserStrategies(IEnumerable<UserStrategy> userStrategies, DateTime now)
    {
        m_userStrategies.Clear();
        foreach (var strategy in userStrategies) m_userStrategies.Add(new UserStrategyDate(strategy, now.AddMilliseconds(strategy.remainingTime)));
    }

    public void SendUserStrategies()
    {
        foreach (var strategy in m_userStrategies.ToArray()) Send(strategy);
    }

    /// <summary>One feature's failure, or an entry that nobody can read, keeps nothing from the others.</summary>
    public void Send(UserStrategyDate userStrategyDate)
    {
        foreach (string? entry in userStrategyDate.userStrategy.strategyInfoList ?? [])
        {
            if (Json.ReadOrNull<StrategyInfoDate>(entry, "What the server wants") is { _id: { } id } info && m_contentDic.TryGetValue(id, out var action))
                Guard.Run(() => action(info.Text, userStrategyDate.endDateTime));
        }
    }
}
