/*
 * Two language choices; EN, being zero, is the default value.
 */
namespace EliminateModule;

public enum EliminateLanguage { EN = 0, CH = 1 }
