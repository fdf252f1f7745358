namespace Engine;

/// <summary>A record inside a component's template values that every copy of the component owns for itself.</summary>
public interface ITemplateData;
