namespace Sixfold;

/// <summary>Who could take the lines of a stone: free ones for the same socket that have come as far, and were never washed.</summary>
[ForScripts]
[OnTemplate("Stone/StoneChangeRender", "StoneListRender")]
public sealed class StoneChangeListRender : StoneList
{
    protected override string Cell => "StoneItemRender";

    public void SelectStoneData(StoneValue? stone) => Stones.UpdateItem(stone);

    protected override ListCollection Find() => mData is StoneValue source && XmlModel.Get<XmlFushi>(source.item_id) is { } row
        ? mModel.GetStoneByFilterRange(0, 0, row.minor_type, source.level, 0, true, source.etid)
        : new ListCollection();
}
