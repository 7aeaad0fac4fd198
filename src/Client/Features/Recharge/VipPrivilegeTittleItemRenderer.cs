namespace Sixfold;

/// <summary>The name of a privilege, above its column.</summary>
[ForScripts]
[OnTemplate("VipPrivilEge/VipPrivilegeTittleItemRenderer")]
public sealed class VipPrivilegeTittleItemRenderer : Cell<string>
{
    [Child("Bg/Label")] Label mText;

    protected override void Show(string name) => mText.Text = name.Replace("\\n", "\n");
}
