namespace Engine;

/// <summary>Can be the one selected object of the interface, which gets the keys. A press selects it; a press elsewhere ends that.</summary>
public interface ISelect
{
    void OnSelect() { }

    /// <summary>Every step while it is selected.</summary>
    void OnUpdateSelected() { }

    void OnDeselect() { }
}
