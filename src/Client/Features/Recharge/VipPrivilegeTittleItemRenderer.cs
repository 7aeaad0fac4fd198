namespace Sixfold;

/// <summary>The name of a privilege, above its column.</summary>
[ForScripts]
[OnTemplate("VipPrivilege/VipPrivilegeTittleItemRenderer")]
public sealed class VipPrivilegeTittleItemRenderer : UIItemRenderer
{
    [Child("Bg/Label")] Label mText;

    protected override void CommitData() => mText.Text = (mData as string)?.Replace("\\n", "\n") ?? "";
}
