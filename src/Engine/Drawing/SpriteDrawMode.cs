namespace Engine;

public enum SpriteDrawMode { Simple, Sliced, Tiled }
