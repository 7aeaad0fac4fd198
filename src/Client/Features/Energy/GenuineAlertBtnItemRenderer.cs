namespace Sixfold;

/// <summary>A button of the popup about an orb: "name" is its caption, "type" what it tells when it is pressed.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuineAlertBtnItemRenderer")]
public sealed class GenuineAlertBtnItemRenderer : UIItemRenderer
{
    [Child("Button")] Button mButton;

    protected override void CommitData() => mButton.Text = (mData as ASObject)?["name"] as string ?? "";

    public void OnPress() => eventHandler?.Invoke((mData as ASObject)?["type"] as string ?? "", mData);
}
