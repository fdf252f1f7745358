/*
 * The shape of a log listener, which NimbrelSdk.Log calls on the writing thread.
 */
namespace Nimbrel;

public delegate void LogEventHandle(string logStr);
