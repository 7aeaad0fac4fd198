namespace Sixfold;

/// <summary>A button of the popup about an orb: "name" is its caption, "type" what it tells when it is pressed.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuineAlertBtnItemRenderer")]
public sealed class GenuineAlertBtnItemRenderer : Cell<ASObject>
{
    [Child("Button")] Button mButton;

    protected override void Show(ASObject button) => mButton.Text = button["name"] as string ?? "";

    public void OnPress() => eventHandler?.Invoke(Record?["type"] as string ?? "", Record);
}
