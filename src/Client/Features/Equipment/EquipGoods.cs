/*
 * Opens the equipment popup for a tapped piece; a tapped fragment is turned into one piece of what
 * it composes and goes the same way.
 */
namespace Sixfold;

/// <summary>Equipment that was tapped among other goods.</summary>
static class EquipGoods
{
    [TellsAbout]
    static void Tell(EquipValue piece)
    {
        // The copy keeps the changes below out of the caller's record.
        piece = ObjectHelper.Copy(piece);
        piece.level = Math.Max(1, piece.level);
        piece.property_add ??= new AttributeAddValue();
        EquipPopup.Show(piece, EquipPopup.None, null, EquipPopup.Type.Owner);
    }

    [TellsAbout]
    static void Tell(EquipFragmentValue fragment)
    {
        if (XmlModel.Get<XmlItemFragment>(fragment.item_id) is { } row)
            Tell(new EquipValue { item_id = row.compose, num = 1 });
    }
}
