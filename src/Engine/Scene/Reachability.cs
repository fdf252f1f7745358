namespace Engine;

/// <summary>How the device is connected: not at all, through a mobile carrier, or through a network at the place.</summary>
public enum Reachability { None, Carrier, Local }
