namespace MatchGame;

/// <summary>The publisher's statistics.</summary>
public interface IAnalyticsAgent
{
    /// <param name="parameters">Such as a=1,b=2.</param>
    void trackEvent(string name, string parameters);

    /// <param name="properties">A JSON object, here and below.</param>
    void trackUserAdd(string properties);

    void trackUserSet(string properties);

    void trackUserSetOnce(string properties);
}
