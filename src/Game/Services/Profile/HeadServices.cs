using Engine;
using UIFramework;

namespace MatchGame;

/// <summary>The picture that the player chose, or was given at first. Others see it too.</summary>
public sealed class HeadServices
{
    /// <summary>The member of the server's record.</summary>
    internal const string RecordName = "HeadName";

    private const int Pictures = 8;

    /// <summary>No invented player has it.</summary>
    private const string Spare = "head8";

    private HeadDate _HeadDate = new();

    public void Init()
    {
        _HeadDate = DataMgr.GetObjectData<HeadDate>(ProConst.DATA_HEAD) ?? new HeadDate();
        if (string.IsNullOrEmpty(_HeadDate.head))
        {
            _HeadDate.head = $"head{Scene.Current.Random.Between(1, Pictures + 1)}";
            DataMgr.SaveObjectData(ProConst.DATA_HEAD, _HeadDate);
        }
        Publish();
    }

    public string GetName() => _HeadDate.head;

    /// <summary>Of a rival in the player's group: whoever would look like the player wears the spare picture.</summary>
    public string? OfRival(string? head) => head == _HeadDate.head ? Spare : head;

    public void SetName(string head)
    {
        _HeadDate.head = head;
        DataMgr.SaveObjectData(ProConst.DATA_HEAD, _HeadDate);
        MessageCenter.SendMessage(ProConst.MESSAGE_HEAD_UPDATE);
        Publish();
    }

    private void Publish() =>
        ServiceMgr.Get<ServerService>().UserSaveData(new Dictionary<string, object> { [RecordName] = _HeadDate.head }, isUserData: true, SaveObjectData: true);
}
