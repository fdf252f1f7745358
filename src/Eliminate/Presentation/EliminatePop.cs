using Engine;

namespace EliminateModule;

/// <summary>Where words of praise would show. Praise is heard, not seen.</summary>
public sealed class EliminatePop : Component
{
    public void InitialPop(EliminateManager manager) { }

    public void SetLanguage(EliminateLanguage language) { }

    public void WOW() { }

    public void GOOD() { }

    public void SUPER() { }

    public void OnRelease() { }
}
