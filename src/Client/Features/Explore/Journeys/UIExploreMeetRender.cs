/*
 * Shows a waiting adventure by its table name, or blank without a row, and passes its record on
 * when opened.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Explore/ExploreMeetRender")]
public sealed class UIExploreMeetRender : Cell<ExploreAdvValue>
{
    [Child("Label")] Label mLabel;

    public void OnOpen() => eventHandler?.Invoke(ExploreEventType.SELECT_MEET, Record);

    protected override void Show(ExploreAdvValue meeting) => mLabel.Text = XmlModel.Get<XmlExploreAdv>(meeting.advid)?.name ?? "";
}
