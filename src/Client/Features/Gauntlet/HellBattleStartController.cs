namespace Sixfold;

/// <summary>Who was among yesterday's first learns why his run begins without a bonus.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleStart")]
public sealed class HellBattleStartController : UIScriptBehaviour
{
    const int noBonus = 5;

    [Child("Canvas/Label")] Label mLbl;

    protected override void OnStart()
    {
        mLbl.Text = "您昨天过关斩将成功进入排行榜\n前20名，因此没有初始属性加成";
        base.OnStart();
    }

    /// <summary>The answer opens the run.</summary>
    public void OnClickBtn()
    {
        Object.Active = false;
        ModelManager.GetModel<HellBattleModel>().DoChooseYesterdayAttRequest(new ASObject { ["type_id"] = noBonus });
    }
}
