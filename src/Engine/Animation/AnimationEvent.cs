namespace Engine;

/// <summary>Calls <paramref name="Method"/> on the components of the animated object.</summary>
/// <param name="Time">Seconds from the clip's start.</param>
/// <param name="Place">File and line, for complaints.</param>
public sealed record AnimationEvent(float Time, string Method, string Place);
