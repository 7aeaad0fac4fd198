/*
 * Draws one value of a VIP level from the type and num that VipPrivilegeItemRenderer puts in: a
 * number for type 1, otherwise a flag.
 */
namespace Sixfold;

/// <summary>How often something may be done, or whether at all.</summary>
[ForScripts]
[OnTemplate("VipPrivilEge/VipPrivilegeDescItemRenderer")]
public sealed class VipPrivilegeDescItemRenderer : Cell<ASObject>
{
    const int number = 1;

    [Child("Bg/Label")] Label mNumber;
    [Child("Bg/Flag")] Sprite mFlag;

    protected override void Show(ASObject value)
    {
        var isNumber = value.Int("type") == number;
        (mNumber.Object.Active, mFlag.Object.Active) = (isNumber, !isNumber);
        mNumber.Text = $"{value.Int("num")}";
        // Any num but 0 means allowed.
        mFlag.Picture = value.Int("num") != 0 ? "check" : "lock";
    }
}
