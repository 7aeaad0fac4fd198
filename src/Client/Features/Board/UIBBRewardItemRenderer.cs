namespace Sixfold;

/// <summary>A caption and up to three rewards.</summary>
[ForScripts]
[OnTemplate("BulletinBoard/BBRewardItemRenderer")]
public sealed class UIBBRewardItemRenderer : UIItemRenderer
{
    const int MostRewards = 3;

    static readonly string[] kinds =
    [
        "", ResourceType.Equip, ResourceType.EquipFragment, ResourceType.Treasure, ResourceType.TreasureFragment, ResourceType.Dress, ResourceType.Direct,
        ResourceType.Hero, ResourceType.HeroDebris, ResourceType.Resource, "star_gift", "box", ResourceType.GenuineEnergy,
    ];

    [Child("From/Label")] Label mLabel = null!;
    [Child("From/Grid")] Grid mGrid = null!;

    readonly List<UIGoodsItemRenderer> mArray = [];

    protected override void OnStart()
    {
        var template = AssetManager.Instace.LoadAtControls("GoodsItemRenderer");
        for (var i = 0; i < MostRewards && template is not null; i++)
        {
            var cell = template.Make(mGrid.Object);
            cell.Active = false;
            mArray.Add(cell.Get<UIGoodsItemRenderer>()!);
        }

        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not BoardsRewardInfoValue row)
            return;
        mLabel.Text = row.od;
        var rewards = (row.ow ?? "").Split(':').Select(ResourceValue.Parse).OfType<ResourceValue>().ToArray();
        for (var i = 0; i < mArray.Count; i++)
        {
            mArray[i].Object.Active = i < rewards.Length;
            if (i >= rewards.Length)
                continue;
            var reward = rewards[i];
            reward.ctype = reward.bid > 0 && reward.bid < kinds.Length ? kinds[reward.bid] : "";
            mArray[i].Data = reward.ToValue();
        }

        mGrid.Place();
    }
}
