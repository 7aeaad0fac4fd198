namespace Sixfold;

[ForScripts]
[OnTemplate("Explore/ExploreMeetRender")]
public sealed class UIExploreMeetRender : UIItemRenderer
{
    [Child("Label")] Label mLabel;

    public void OnOpen() => eventHandler?.Invoke(ExploreEventType.SELECT_MEET, Data);

    protected override void CommitData() => mLabel.Text = XmlModel.Get<XmlExploreAdv>((Data as ExploreAdvValue)?.advid ?? 0)?.name ?? "";
}
