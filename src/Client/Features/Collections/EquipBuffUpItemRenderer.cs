/*
 * Draws a collection entry at the level it is given, so one cell type serves both the present and
 * the next level.
 */
namespace Sixfold;

/// <summary>What an entry of a collection gives at one of its levels.</summary>
[ForScripts]
[OnTemplate("EquipBuff/EquipBuffUpItemRenderer")]
public sealed class EquipBuffUpItemRenderer : Cell<CollectionLevel>
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("LabelLevel")] Label mLevel;
    [Child("LabelBuff")] Label mGain;

    protected override void Show(CollectionLevel shown)
    {
        mItem.Data = shown.Entry.ToValue();
        mLevel.Text = $"收集等级: {ColorConfig.GreenString}{shown.Level}级";
        // Gains of a DressBid entry start on a new line.
        mGain.Text = $"当前属性: {(shown.Entry.Kind == ResourceType.DressBid ? "\n" : "")}{ColorConfig.GreenString}{shown.Entry.SayGain(shown.Level)}";
    }
}
