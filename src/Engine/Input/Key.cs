namespace Engine;

/// <summary>The keys that the game asks for; the host leaves out all others. Written text comes through <see cref="Input.Type"/>.</summary>
public enum Key { Escape, Enter, Backspace, Delete, Left, Right, Home, End, Control, G, Q }
