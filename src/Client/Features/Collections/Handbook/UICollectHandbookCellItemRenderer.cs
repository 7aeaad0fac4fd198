namespace Sixfold;

/// <summary>Treasures that belong together, with the levels that they need.</summary>
[ForScripts]
[OnTemplate("CollectActivity/CollectHandbookCellItemRenderer")]
public sealed class UICollectHandbookCellItemRenderer : RewardRow
{
    protected override void CommitData()
    {
        if (Data is not HandbookListCellValue group)
            return;
        var things = TableText.Rows(group.Row.couple_cell);
        var level = things.Max(static thing => thing[2]);
        Show($"{group.Chapter}·{group.Index}  {ColorConfig.GreenString}{HandbookText.Gains(group.Row.attribute)}",
            RewardCells.ByKind([.. things.Select(static thing => new ResourceValue { bid = ResourceType.TreasureBid, id = (int)thing[1], num = 1 })]), group.State,
            level > 1 && group.State == 0 ? $"{group.Note} 收藏+{level}" : group.Note);
        if (group.State == 1)
            mGet.Offer("激活");
        else if (group.State == 2)
            mGet.Refuse("已激活");
    }
}
