/*
 * An index with its members; the list is null until somebody sets it.
 */
namespace Nimbrel.entry;

public sealed class FameInfo
{
    public int index;
    public List<FameMemberInfo>? fameMemberInfoList;
}
