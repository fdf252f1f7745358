namespace Engine;

/// <summary>How the player's language writes, whatever a text says and whoever sets it.</summary>
public sealed class Writing
{
    /// <summary>Stands between the thousands of long numbers, in texts that group digits.</summary>
    public string DigitMark { get; set; } = ",";

    /// <summary>"ja", "zh-TW": many Chinese characters and marks look different in each. Null leaves it to the system.</summary>
    public string? Language { get; set; }
}
