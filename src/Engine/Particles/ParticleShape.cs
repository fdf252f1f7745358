namespace Engine;

/// <summary>Where particles are born: at one point, within an ellipse or a rectangle, or on a line from left to right.</summary>
public enum ParticleShape { Point, Circle, Box, Line }
