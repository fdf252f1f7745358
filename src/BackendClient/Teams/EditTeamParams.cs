namespace Nimbrel.entry;

public sealed class EditTeamParams
{
    public string? logo;
    public string? description;
    public int minJoinLevel;
    public int status;
}
