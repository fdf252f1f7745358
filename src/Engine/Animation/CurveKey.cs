namespace Engine;

/// <summary>A point of a <see cref="Curve"/> with the slopes at which the line arrives and leaves. An infinite slope holds the value before it.</summary>
public readonly record struct CurveKey(float Time, float Value, float In = 0, float Out = 0);
