using UIFramework;

namespace MatchGame;

/// <summary>Quiet help: a continue of the highest level open brings more moves, the more often it was lost. What a continue costs tells <see cref="LevelResurreclUIForm.GetCoinResurrecGiftData"/>.</summary>
public sealed class ResurrectionServices
{
    private ResurrectionData _Resurrection = new();

    public void Init()
    {
        _Resurrection = DataMgr.GetObjectData(ProConst.DATA_RESURRECTION, new ResurrectionData())!;
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_VICTORY, Victory);
        MessageCenter.AddMsgListener(ProConst.MESSAGE_UPDATE_FAIL, Fail);
    }

    public void Victory(object? value)
    {
        if (value is EliminateData { ClearanceNewLevel: true }) SetFail(0);
    }

    /// <summary>Who leaves with moves to go has not failed at the level.</summary>
    public void Fail(object? value)
    {
        if (value is EliminateFailData { ClearanceNewLevel: true, FailureType: 0 }) SetFail(_Resurrection.fail + 1);
    }

    public int GetExtraSteps()
    {
        if (TemporaryData.Current.InLevel != ServiceMgr.Get<AllLevelData>().CurrentMaxLevel) return 0;
        return ExcelMgr.GetInstance().GetList<Tables.Resurrection.Sheet2>()?.TakeWhile(row => row.Fail <= _Resurrection.fail).LastOrDefault()?.Step ?? 0;
    }

    private void SetFail(int fail)
    {
        _Resurrection.fail = fail;
        DataMgr.SaveObjectData(ProConst.DATA_RESURRECTION, _Resurrection);
    }
}
