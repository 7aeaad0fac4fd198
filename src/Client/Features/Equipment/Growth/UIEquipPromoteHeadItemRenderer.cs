namespace Sixfold;

/// <summary>One of the heads above the pages on which gear grows: the wearer, or a piece with its level.</summary>
[ForScripts]
[OnTemplate("Equip/EquipPromoteHeadItemRender")]
public sealed class UIEquipPromoteHeadItemRenderer : UIItemRenderer
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("IsSelected")] Sprite mSprIsSelected;
    [Child("Level")] SceneObject mGoLevel;
    [Child("Level/Label")] Label mLblLevel;
    [Child("Refine")] Label mLblRefine;

    object? Thing => (mData as EquipPromoteItemValue)?.equip ?? mData;

    protected override void OnStart()
    {
        mItem.eventHandler = (type, _) => eventHandler?.Invoke(type, Thing);
        mItem.GoodName.Object.Active = false;
        base.OnStart();
    }

    protected override void CommitData()
    {
        // An empty socket is a stone without a number.
        mItem.Data = Thing is StoneValue { etid: 0 } ? null : Thing;
        mSprIsSelected.Object.Active = mData is EquipPromoteItemValue { isSelected: true };
        var (level, refine) = Thing switch
        {
            EquipValue piece => (piece.level, piece.refine),
            TreasureValue treasure => (treasure.level, treasure.refine),
            StoneValue { etid: > 0 } stone => (stone.level, 0),
            _ => (-1, 0),
        };
        mGoLevel.Active = level >= 0;
        mLblLevel.Text = $"{level}";
        mLblRefine.Object.Active = refine > 0;
        mLblRefine.Text = $"+{refine}";
    }
}
