/*
 * Shows what a visit to the temple costs and brings at the building's level, and passes the visit
 * on as an event. CommitData draws it all from the level's row and the player's own guild data;
 * OverTemple runs it again, so that the button follows Own.temple.
 */
namespace Sixfold;

/// <summary>The temple, where members get their salary once a day.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyTempleWin")]
public sealed class ArmyTempleWin : GuildWindow
{
    [Child("Info")] Label buildingInfo;
    [Child("Expend")] Label expendLabel;
    [Child("Rewards")] Grid mRewards;
    [Child("TempleBtn")] Button templeBtn;
    [Child("RewardTipCanvas")] RewardTipCanvas rewardTipCanvas;

    public override void Leave()
    {
        rewardTipCanvas.Object.Active = false;
        base.Leave();
    }

    /// <summary>The player has his salary.</summary>
    public void OverTemple() => CommitData();

    protected override void CommitData()
    {
        if (mData is not FamilyTeachInfoValue temple || XmlModel.Get<XmlBpTemple>(temple.lv) is not { } row)
            return;
        // Having exactly the cost is enough: 50 held against a cost of 50 can pay.
        var canPay = Own.pcon >= row.gx_cost;
        buildingInfo.Text = $"[ffc900]神殿级别：[-]{temple.lv}\n{Describe(temple)}";
        expendLabel.Text = $"[00ff06]消耗个人贡献：{CostText.Colour(canPay)}{row.gx_cost}";
        RewardCells.Fill(mRewards, RewardCells.ByNumber(ResourceValue.ParseAll(row.temple_reward)));
        if (Own.temple == 1)
            templeBtn.Refuse("今日已参拜");
        else
            templeBtn.Offer("参拜");
        templeBtn.IsDim = !canPay;
    }

    public void OnReward() => rewardTipCanvas.Object.Active = true;

    /// <summary>
    /// The event carries the temple's level, or 0 while the window holds no building.
    /// </summary>
    public void OnTemple() => eventHandler?.Invoke(ArmyGroupEventType.CALL_ON_TEMPLE, (mData as FamilyTeachInfoValue)?.lv ?? 0);
}
