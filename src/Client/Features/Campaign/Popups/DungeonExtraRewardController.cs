/*
 * Shows the items of a lucky find under a story picked at random. The items come in as the view's
 * data, and closing also clears the find held by the model.
 */
namespace Sixfold;

/// <summary>Lucky finds, each with a little story.</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonExtraReward")]
public sealed class DungeonExtraRewardController : DataView<ItemValue[]>
{
    static readonly string[] rewardDesc =
    [
        "副本的守门伯伯挺喜欢你，送给了你以下物品：",
        "替受伤的汪星人包扎，汪星人给你带来了这个：",
        "调戏喵星人时惨遭抓伤，喵星人的主人给你赔礼道歉了：",
        "在路边拾到一个包袱，里面有:",
        "根据藏宝图的指示，在副本中挖出了以下物品：",
        "打副本时不幸扭伤了脚，收到了武将们的慰问品：",
        "在这场生与死的较量中，你轻松赢得了额外奖励：",
        "朋友想丢给你一只梨，却错手丢出了以下物品：",
        "守关人输得心服口服，以下是小小心意：",
    ];

    [Child("Popup/Background/RewardDescLabel")] Label rewardDescLabel;
    [Child("Popup/ItemListSprite")] ItemListSprite itemList;

    protected override void CommitData()
    {
        if (mData is null)
            return;
        // Next leaves out its upper bound, so the array's length reaches the last story without
        // passing it. A further commit may pick another story.
        rewardDescLabel.Text = rewardDesc[Services.Random.Next(rewardDesc.Length)];
        (itemList.displayRow, itemList.displayNum, itemList.isTitle) = (1, 4, false);
        itemList.Data = mData;
    }

    public void OnClose()
    {
        ModelManager.GetModel<DungeonModel>().mExtraReward = null;
        Object.Destroy();
    }
}
