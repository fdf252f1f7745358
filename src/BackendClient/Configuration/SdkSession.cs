namespace Nimbrel;

/// <summary>One game's talk with its server.</summary>
public sealed class SdkSession
{
    /// <summary>Null until <see cref="NimbrelSdk.Init"/>.</summary>
    public SdkConfig? Config { get; internal set; }

    /// <summary>Takes packed calls (an address, a scrambled body) in place of the network, and answers in the same form; null for no answer.</summary>
    public Func<string, byte[], Task<byte[]?>>? Transport { get; init; }
}
