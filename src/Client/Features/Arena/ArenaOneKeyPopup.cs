namespace Sixfold;

/// <summary>Several fights at once against somebody weaker.</summary>
[ForScripts]
[OnTemplate("Arena/ArenaOneKeyPopup")]
public sealed class ArenaOneKeyPopup : SinglePopup<ArenaOneKeyPopup>
{
    const int costOfFight = 2;
    const int usual = 5;

    [Child("Form")] CountForm mForm;
    [Child("Form/Tips")] Label mTips;

    readonly ArenaModel mModel = ModelManager.GetModel<ArenaModel>();
    ArenaDefianterInfoValue mOpponent = new();

    public static void Show(ArenaDefianterInfoValue opponent)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mOpponent = opponent;
        popup.InvalidNow();
    }

    protected override void OnStart()
    {
        base.OnStart();
        this.Observe(mModel, ArenaEventType.RANKING_MORE_FIGHT_SUCCESS, _ => InvalidNow());
    }

    protected override void CommitData()
    {
        var endurance = GlobalModel.GetUser().endurace;
        mForm.Begin(endurance / costOfFight, usual);
        mTips.Text = $"当前耐力：{endurance}";
    }

    public void OnConfirm()
    {
        if (GlobalModel.GetUser().endurace >= costOfFight)
        {
            mModel.DoOneKeyChallenge(mOpponent.order_num, mOpponent.userid, mForm.Count);
            return;
        }

        Close();
        ItemAlert.Show(ItemAlert.ENDURACE, 0);
    }
}
