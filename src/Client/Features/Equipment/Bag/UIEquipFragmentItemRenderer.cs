/*
 * Shows one stack of fragments and how far it is from a whole piece. Show takes everything from
 * the fragment's table row and switches between two states: a complete stack offers combining, an
 * incomplete one the search for where the piece drops. Clicks on the item and on combining go to
 * the eventHandler; the search is opened directly.
 */
namespace Sixfold;

/// <summary>A stack of fragments in the equipment bag.</summary>
[ForScripts]
[OnTemplate("Equip/EquipFragmentItemRenderer")]
public sealed class UIEquipFragmentItemRenderer : EquipRowRenderer<CopyEquipFragmentValue>
{
    [Child("Attribute/Label")] Label mAttribute;
    [Child("NotCollect")] SceneObject mNotCollect;
    [Child("CompositeBtn")] Button mCompositeBtn;
    [Child("Number")] Label mNumber;
    [Child("Type/Icon")] Sprite mType;
    [Child("CheckDropOut")] SceneObject mCheckDropOut;

    public void OnClickComposite() => eventHandler?.Invoke(EquipEventType.FRAG_COMPOSITE, Record);

    /// <summary>Tells about the piece that they make.</summary>
    public void OnClickItem()
    {
        // The piece does not exist yet, so one is made up at level 1, with empty additions and
        // washing in place of null.
        if (Row is { } row)
            eventHandler?.Invoke(EquipEventType.SHOW_FRAGMENT_ITEM, new CopyEquipValue { item_id = row.compose, level = 1, property_add = new(), wash_data = new() });
    }

    public void OnClickCheckDropOut()
    {
        if (Row is { } row)
            ChartDropSearchController.Show(row.compose, null);
    }

    /// <summary>
    /// Null both for a cell without a record and for a fragment that the table lacks; the clicks
    /// that need the row then do nothing.
    /// </summary>
    XmlItemFragment? Row => Record is { } stack ? XmlModel.Get<XmlItemFragment>(stack.item_id) : null;

    protected override void Show(CopyEquipFragmentValue stack)
    {
        if (Row is not { } row)
            return;
        Paint(new EquipFragmentValue { item_id = stack.item_id });
        mName.WriteName(row.name, row.quality);
        mAttribute.Text = row.info;
        mType.Picture = TypePicture(XmlModel.Get<XmlItemArm>(row.compose));
        // With need_part 30, a count of 30 shows the combine button and the number in green; 29
        // shows the other two objects instead.
        var isComplete = stack.num >= row.need_part;
        mNumber.Text = isComplete ? $"进度: {ColorConfig.GreenString}{stack.num}[-]/{row.need_part}" : $"进度: {stack.num}/{row.need_part}";
        mCompositeBtn.Object.Active = isComplete;
        mCheckDropOut.Active = !isComplete;
        mNotCollect.Active = !isComplete;
    }
}
