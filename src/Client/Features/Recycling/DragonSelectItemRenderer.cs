/*
 * Draws one row of the selection list from its entry. Ticks in the box are passed on through
 * TellTicks, and a tap on the item goes to ShowTapped.
 */
namespace Sixfold;

/// <summary>A <see cref="RecycledThing"/>: what it is, how far it has grown, and a box to tick.</summary>
[OnTemplate("Dragon/DragonSelectItemRenderer")]
public sealed class DragonSelectItemRenderer : Cell<RecycledThing>
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Name")] Label mName;
    [Child("Growth")] Label mGrowth;
    [Child("CheckBox")] Toggle mCheckBox;

    protected override void OnStart()
    {
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        this.TellTicks(mCheckBox);
        base.OnStart();
    }

    protected override void Show(RecycledThing entry)
    {
        if (GoodsLook.Of(entry.Thing) is not { } look)
            return;
        mItem.Data = entry.Thing;
        mName.WriteName(look.Name, look.Quality);
        var (level, more) = entry.Growth;
        // Growth of 12 and 3 reads "Lv.12  +3"; with 0 the second part is left out.
        mGrowth.Text = $"Lv.{level}" + (more > 0 ? $"  [00ff00]+{more}[-]" : "");
        // Set silently, so that drawing a row is not taken for a tick by the player.
        mCheckBox.SetSilently(entry.IsSelected);
    }
}
