/*
 * Opens a popup for one stone and draws its icon, name and attributes from Data and its table row.
 */
namespace Sixfold;

/// <summary>Shows a stone that has just come.</summary>
[ForScripts]
public abstract class NewStonePopup<T> : SinglePopup<T> where T : NewStonePopup<T>
{
    [Child("Popup/Name")] Label mName;
    [Child("Popup/Attribute")] Label mAttribute;
    [Child("Popup/IconRender")] UIStoneIconRender mRender;

    public StoneValue Data { get; private set; }

    protected static T? Open(StoneValue stone)
    {
        var popup = OpenOne();
        // Has to come before InvalidNow, since CommitData reads Data.item_id without asking
        // whether there is a stone.
        popup?.Data = stone;
        popup?.InvalidNow();
        return popup;
    }

    protected override void CommitData()
    {
        if (XmlModel.Get<XmlFushi>(Data.item_id) is not { } row)
            return;
        mRender.Data = Data;
        mName.WriteName(row.name, row.quality);
        mAttribute.Text = StoneText.AttributesOf(Data);
    }
}
