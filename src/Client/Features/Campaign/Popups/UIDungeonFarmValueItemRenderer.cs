namespace Sixfold;

[ForScripts]
[OnTemplate("Dungeon/DungeonFarmValueItemRenderer")]
public sealed class UIDungeonFarmValueItemRenderer : UIItemRenderer
{
    [Child("HurtLabel")] Label hurtValue;
    [Child("RewardLabel")] Label rewardValue;

    protected override void CommitData()
    {
        if (Data is XmlActivityCoins row)
            (hurtValue.Text, rewardValue.Text) = (row.damage_rate, row.rewards_coins);
    }
}
