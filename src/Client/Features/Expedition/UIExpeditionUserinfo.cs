namespace Sixfold;

/// <summary>Who a guard is, and whom he has with him.</summary>
[ForScripts]
public sealed class UIExpeditionUserinfo : OpponentCard
{
    [Child("Panel/Confirm")] Button mFightButton;

    public void OnFight() => onTrigger?.Invoke(ExpeditionEventType.CLICK_FIGHT, Data);

    protected override void CommitData()
    {
        if (mData is not ExpeditionNodeValue node)
            return;
        mFightButton.Text = node.is_beat == 1 ? "已挑战" : "挑战";
        mFightButton.Usable = node.IsNext;
        Open(node.nickname, node.level, node.fname, node.battle_num, Array.ConvertAll(node.maginfo, static hero => hero.hero_id));
    }
}
