namespace Engine;

/// <summary>A component that refers to things by name. The asset check asks every template's components before a player does.</summary>
public interface IChecked
{
    /// <summary>What the names lead nowhere to. A complaint that knows its file and line begins with them.</summary>
    IEnumerable<string> Check(Assets assets);
}
