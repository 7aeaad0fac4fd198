/*
 * Turns one record of a button row into a captioned button. PopupButtons.Fill makes the cell,
 * gives it the handler and then the record. A press sends that same record back under CLICK, and
 * PopupButtons.Pressed reads the type from it again.
 */
namespace Sixfold;

/// <summary>One of the buttons under a popup about a thing; its data names it under "type".</summary>
[ForScripts]
[OnTemplate("Controls/PopupBtnItemRenderer")]
public sealed class PopupBtnItemRendererController : Cell<ASObject>
{
    public const string CLICK = "ClickPopupBtn";

    static readonly Dictionary<string, string> captions = new()
    {
        [PopupBtnType.Back] = "返回",
        [PopupBtnType.Confirm] = "确定",
        [PopupBtnType.DropSearch] = "查看掉落",
        [PopupBtnType.Forge] = "精炼",
        [PopupBtnType.Refine] = "精炼",
        [PopupBtnType.Relive] = "进阶",
        [PopupBtnType.Replace] = "更换",
        [PopupBtnType.Strengthen] = "强化",
        [PopupBtnType.Setdown] = "卸下",
    };

    [Child("Label")] Label mLabel;
    [Child("Button")] Button mButton;

    protected override void Show(ASObject button)
    {
        if (button.GetValueOrDefault("type") is not string type)
            return;
        // A type without a caption here leaves the label's text as it is, so a new PopupBtnType
        // needs an entry too.
        if (captions.TryGetValue(type, out var caption))
            mLabel.Text = caption;
        // Something better lies in the bag.
        if (type == PopupBtnType.Replace && button.GetValueOrDefault("change") is bool change)
            RedDot.Show(mButton.Object, change);
    }

    public void OnPress() => eventHandler?.Invoke(CLICK, Record);
}
