/*
 * Fills one row of the list with the damage rate and coin reward texts, taken unchanged from its
 * record.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Dungeon/DungeonFarmValueItemRenderer")]
public sealed class UIDungeonFarmValueItemRenderer : Cell<XmlActivityCoins>
{
    [Child("HurtLabel")] Label hurtValue;
    [Child("RewardLabel")] Label rewardValue;

    protected override void Show(XmlActivityCoins row) => (hurtValue.Text, rewardValue.Text) = (row.damage_rate, row.rewards_coins);
}
