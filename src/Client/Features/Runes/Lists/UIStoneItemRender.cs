/*
 * Draws a stone's icon, level and mark, and hands the whole cell to the list on an event of the
 * icon, so that the listener can read both the stone and its flag.
 */
namespace Sixfold;

/// <summary>A stone in a list from which one is chosen.</summary>
[ForScripts]
[OnTemplate("Stone/StoneItemRender")]
public class UIStoneItemRender : Cell<StoneValue>
{
    [Child("Item")] UIStoneIconRender mRender;
    [Child("Level")] Label mLevel;
    [Child("Select")] SceneObject mSelect;

    public StoneValue? Stone => Record;

    public bool IsSelect
    {
        get => Stone?.isSelect == true;
        set
        {
            if (Stone is not { } stone)
                return;
            stone.isSelect = value;
            mSelect.Active = value;
        }
    }

    protected override void OnStart()
    {
        mRender.eventHandler = (_, _) => eventHandler?.Invoke(StoneEventType.ON_SELECTED, this);
        base.OnStart();
    }

    protected override void Show(StoneValue stone)
    {
        // Without a table row the cell keeps whatever it showed before, mark included.
        if (XmlModel.Get<XmlFushi>(stone.item_id) is null)
            return;
        mRender.Data = stone;
        mLevel.Text = $"Lv.{stone.level}";
        mSelect.Active = stone.isSelect;
    }
}
