/*
 * Shows one XmlFushiSet row as an icon, a name and up to three lines cut from suit_desc at each
 * "|".
 */
namespace Sixfold;

[ForScripts]
public sealed class UIStoneSuitDescItemRender : UIScriptBehaviour
{
    [Child("Icon")] Sprite mIcon;
    [Child("Name")] Label mName;
    [Child("Label1")] Label mLabel1;
    [Child("Label2")] Label mLabel2;
    [Child("Label3")] Label mLabel3;

    protected override void CommitData()
    {
        if (mData is not XmlFushiSet row)
            return;
        mIcon.Picture = $"stone_icon_{row.id}";
        mName.Text = row.name + "套装";
        var texts = row.suit_desc.Split('|');
        // Indexes 0, 1 and 2 stand for 2, 4 and 6 stones; with only two texts the third label is
        // emptied.
        foreach (var (i, label) in new[] { mLabel1, mLabel2, mLabel3 }.Index())
            label.Text = i < texts.Length ? $"{i * 2 + 2}个：{texts[i]}" : "";
    }
}
