namespace Engine;

/// <summary>The way in which a picture fills up.</summary>
public enum FillDirection { Right, Left, Up, Down, Clockwise }
