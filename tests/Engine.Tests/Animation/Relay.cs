namespace Engine.Tests;

/// <summary>Receives the events of clips and writes them down; a test may act on them.</summary>
public sealed class Relay : Component
{
    public Action<string>? OnEvent;

    internal List<string> Events { get; } = [];

    public float Brightness { get; set; } = 0.5f;

    public void One() => Note("One");
    public void Two() => Note("Two");
    public void Three() => Note("Three");
    public void OnItemDestroyAnimaDone() => Note("destroyed");
    public void OnItemBornLockAnimaDone() => Note("free to fall");
    public void OnItemBornAnimaDone() => Note("born");
    public void OnItemFallFinishAnimaDone() => Note("landed");
    public void OnBubbleChangeShowDone() => Note("bubble");

    public void OnItemSwitchToIdle()
    {
        Note("idle");
        Get<Animator>()!.Enabled = false;
    }

    private void Note(string name)
    {
        Events.Add(name);
        OnEvent?.Invoke(name);
    }
}
