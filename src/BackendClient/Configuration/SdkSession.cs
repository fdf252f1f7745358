namespace Nimbrel;

/// <summary>One game's talk with its server.</summary>
public sealed class SdkSession
{
    /// <summary>Null until <see cref="NimbrelSdk.Init"/>.</summary>
    public SdkConfig? Config { get; internal set; }

    /// <summary>Carries the calls in place of the network.</summary>
    public HttpMessageHandler? Handler
    {
        get;
        set => (field, Client) = (value, value is null ? null : HttpTools.ClientOf(value));
    }

    /// <summary>Says when an answer has taken too long.</summary>
    public TimeProvider Time { get; init; } = TimeProvider.System;

    internal HttpClient? Client { get; private set; }
}
