using Engine;

namespace UIFramework;

/// <summary>How a form is shown. Its template says so.</summary>
public sealed class UIType : ITemplateData
{
    /// <summary>Keeps the order of its template, and others don't count it.</summary>
    public bool FixedHierarchy;

    /// <summary>Destroyed when it closes.</summary>
    public bool CloseDelete;

    /// <summary>Showing it empties the stack.</summary>
    public bool IsClearStack;

    public UIFormType UIForms_Type;
    public UIFormShowMode UIForms_ShowMode;
    public UIFormLucenyType UIForm_LucencyType;
}
