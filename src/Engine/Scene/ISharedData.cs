namespace Engine;

/// <summary>Data that all copies of a template use together, such as pictures, fonts and curves.</summary>
public interface ISharedData;
