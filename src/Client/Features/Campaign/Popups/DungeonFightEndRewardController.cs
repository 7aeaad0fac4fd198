/*
 * Shows the haul of a sweep: silver, soul, experience and items, with stars for the difficulty.
 * The haul itself is read from the model's mMopUpReward, and Data only says which kind of result
 * to show, so the model must hold the reward before Data is set.
 */
namespace Sixfold;

/// <summary>What a sweep has brought.</summary>
[ForScripts]
[OnTemplate("Dungeon/FightEndReward")]
public sealed class DungeonFightEndRewardController : Component
{
    const int sweep = 3;

    [Child("Close")] Button close;
    [Child("DungeonName")] Label dungeonName;
    [Child("Difficulty")] Sprite difficultyLabel;
    [Child("Stars")] Grid star;
    [Child("Gains")] Grid mGains;
    [Child("Gains/Silver/Label")] Label silverCoinNum;
    [Child("Gains/Soul/Label")] Label soulNum;
    [Child("Gains/Exp/Label")] Label expNum;
    [Child("Empty")] SceneObject mEmpty;
    [Child("Drops")] ItemListSprite itemListReward;

    /// <summary>Called after it has closed.</summary>
    public VoidEventHandler? eventHandler;

    int mData;

    public int Data
    {
        get => mData;
        set
        {
            mData = value;
            CommitData();
        }
    }

    protected override void OnCreated() => close.Clicked.Add(OnClose);

    void OnClose()
    {
        // The popup is already given up for destruction when the listener is told, so the listener
        // can open the next one.
        Object.Destroy();
        eventHandler?.Invoke();
    }

    public void CommitData()
    {
        var model = ModelManager.GetModel<DungeonModel>();
        // Kinds other than 3, or a missing reward, leave the popup undrawn.
        if (mData != sweep || model.mMopUpReward is not { } won)
            return;
        dungeonName.Text = XmlModel.Get<XmlDungeon>(model.mCurDungeonVO?.dungeon_id ?? 0)?.name ?? "";
        difficultyLabel.Picture = $"name_{won.difficulty}";
        // Difficulty 1 lights one star and 2 lights two; other values light all the grid has.
        for (var i = 0; i < star.Object.Children.Count; i++)
            star.Object.Children[i].Active = won.difficulty is < 1 or > 2 || i < won.difficulty;
        star.Place();
        silverCoinNum.Text = StringHelper.FormatNumber(won.silverNum);
        soulNum.Text = StringHelper.FormatNumber(won.soulNum);
        // The label's parent is switched, so that the whole soul entry goes and not just its
        // number; the grid is placed afterwards to close the gap.
        soulNum.Object.Parent!.Active = won.soulNum > 0;
        expNum.Text = StringHelper.FormatNumber(won.expNum);
        mGains.Place();
        mEmpty.Active = won.itemList.Count == 0;
        itemListReward.Object.Active = won.itemList.Count > 0;
        (itemListReward.displayRow, itemListReward.displayNum, itemListReward.title) = (2, 4, "获得战利品");
        itemListReward.Data = [.. won.itemList.Cast<ItemValue>()];
    }
}
