using Engine;

namespace UIFramework;

/// <summary>Tells a form how it is shown, in a template that forms of several classes build on.</summary>
public sealed class FormType : Component
{
    public UIType CurrentUIType { get; set; } = new();
}
