namespace Sixfold;

/// <summary>A floor and what waits there.</summary>
[ForScripts]
[OnTemplate("LockDemonTower/SpecialRewardItemRenderer")]
public sealed class SpecialRewardItemRenderer : UIItemRenderer
{
    [Child("Floor")] Label floorLabel;
    [Child("Rewards")] Grid rewardGrid;
    [Child("GetReward")] Button getRewardBtn;

    protected override void CommitData()
    {
        if (Data is not TowerSpecialRewardData row)
            return;
        floorLabel.Text = $"镇妖塔{row.floor}层";
        foreach (var (index, place) in rewardGrid.Object.Children.Index())
            ShowReward(place.Get<UIGoodsItemRenderer>()!, row.itemValues.ElementAtOrDefault(index));
        getRewardBtn.Usable = row.status == TowerSpecialRewardData.Waiting;
        getRewardBtn.Text = row.status == TowerSpecialRewardData.Taken ? "已领取" : "领 取";
    }

    static void ShowReward(UIGoodsItemRenderer cell, ItemValue? reward)
    {
        cell.Object.Active = reward is not null;
        cell.eventHandler = UIGoodsItemRenderer.ShowTapped;
        if (reward is not null)
            cell.Data = reward.ToValue();
    }

    public void OnGetReward() => eventHandler?.Invoke(LockDemonTowerEventType.TOWER_GET_FLOOR_REWARD, Data);
}
