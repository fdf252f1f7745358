/*
 * Names the choices of vibration, with None as the default value.
 */
namespace EliminateModule;

public enum VibrationKind { None, Short, Normal, Long }
