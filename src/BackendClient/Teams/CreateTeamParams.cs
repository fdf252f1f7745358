namespace Nimbrel.entry;

public sealed class CreateTeamParams
{
    public string? logo;
    public string? name;
    public string? description;
    public int status;
    public int minJoinLevel;
    public string? data;
}
