namespace Engine;

/// <summary>How texts that group digits write long numbers, which differs from language to language.</summary>
public sealed class DigitGroups
{
    public string Mark { get; set; } = ",";
}
