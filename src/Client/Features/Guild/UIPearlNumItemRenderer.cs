/*
 * Looks the pearl up by id for its icon and name and adds the guild's number; without a row the
 * cell keeps what it showed.
 */
namespace Sixfold;

/// <summary>A kind of pearl, and how many the guild has.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/PearlNumItemRenderer")]
public sealed class UIPearlNumItemRenderer : Cell<ResourceValue>
{
    [Child("Icon")] Sprite mIcon;
    [Child("Name")] Label mName;
    [Child("Num")] Label mNum;

    protected override void Show(ResourceValue pearl)
    {
        if (XmlModel.Get<XmlResourceBaseCell>(pearl.id) is not { } row)
            return;
        mIcon.Picture = row.head_icon;
        mName.Text = row.name;
        mNum.Text = $"X{pearl.num}";
    }
}
