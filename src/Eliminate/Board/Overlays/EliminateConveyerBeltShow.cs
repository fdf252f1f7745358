namespace EliminateModule;

/// <summary>A corner of a belt. Where four cells of it meet there is nothing.</summary>
public sealed class EliminateConveyerBeltShow : EliminateTrainPath;
