using Engine;

namespace EliminateModule;

public sealed class ElimianteShowHideNode : ITemplateData
{
    /// <summary>Seconds; below 0 is the first step.</summary>
    public float delay = -1;

    public SceneObject?[] show = [];
    public SceneObject?[] hide = [];
}
