/*
 * Fills a list row from a tactic and its table row, and leaves it unchanged if there is no such
 * row. Level comes from the tactic itself, the other texts from the table.
 */
namespace Sixfold;

/// <summary>A row of <see cref="UITacticsListPopup"/>.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsItemRender")]
public sealed class UITacticsItemRender : Cell<TacticsValue>
{
    [Child("Item")] UITacticsIconRender mItem;
    [Child("Name")] Label mName;
    [Child("Level/Label")] Label mLevel;
    [Child("Quality/Label")] Label mQuality;
    [Child("Description/Label")] Label mDescription;

    protected override void Show(TacticsValue tactics)
    {
        if (XmlModel.Get<XmlFormation>(tactics.fid) is not { } row)
            return;
        // The icon is a cell of its own and looks the table row up again.
        mItem.Data = tactics;
        mName.WriteName(row.name, row.quality);
        mLevel.Text = $"{tactics.level}";
        mQuality.Text = $"{row.quality}";
        mDescription.Text = row.desc;
    }

    public void OnInsert() => eventHandler?.Invoke(TacticsEventType.ADD_ABSORPTION, Record);
}
