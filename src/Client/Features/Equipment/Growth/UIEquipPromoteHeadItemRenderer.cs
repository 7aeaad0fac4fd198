namespace Sixfold;

/// <summary>One of the heads above the pages on which gear grows: the wearer, or a piece with its level.</summary>
[ForScripts]
[OnTemplate("Equip/EquipPromoteHeadItemRender")]
public sealed class UIEquipPromoteHeadItemRenderer : UIItemRenderer
{
    [Child("IsSelected")] Sprite mSprIsSelected;
    [Child("Level")] SceneObject mGoLevel;
    [Child("Level/Label")] Label mLblLevel;
    [Child("Refine")] Label mLblRefine;

    UIGoodsItemRenderer? mItem;

    protected override void OnStart()
    {
        mItem = AssetManager.Instace.LoadAtControls("GoodsItemRenderer")?.Make(Object).Get<UIGoodsItemRenderer>();
        mItem?.eventHandler = (type, data) => eventHandler?.Invoke(type, data);
        mItem?.GoodName.Object.Active = false;
        base.OnStart();
    }

    protected override void CommitData()
    {
        var entry = mData as EquipPromoteItemValue;
        var thing = entry?.equip ?? mData;
        mItem?.Data = thing;
        mSprIsSelected.Object.Active = entry is { isSelected: true };
        var (level, refine) = thing switch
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
