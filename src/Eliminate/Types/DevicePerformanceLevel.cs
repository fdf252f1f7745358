namespace EliminateModule;

/// <summary>How much the machine can show. Once it is low it stays low for the whole run.</summary>
public enum DevicePerformanceLevel { Low = 0, Middle = 1, High = 2 }
