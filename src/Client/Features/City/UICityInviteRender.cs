/*
 * Fills a cell with one invitation and reports the player's answer to eventHandler, if one is set,
 * as CONFIRM or CANCEL with the record. The place is found in two steps: wealth_id leads to an
 * XmlWealth row, whose map leads to the item with icon, name and quality.
 */
namespace Sixfold;

/// <summary>One invitation: who invites, and to where.</summary>
[ForScripts]
[OnTemplate("City/CityInviteRender")]
public sealed class UICityInviteRender : Cell<CityInviteValue>
{
    public const string CONFIRM = "Confirm";
    public const string CANCEL = "Cancel";

    [Child("Item/Border")] Sprite mBorder;
    [Child("Item/Color")] Sprite mColor;
    [Child("Item/Icon")] Sprite mIcon;
    [Child("Stars")] SceneObject mStars;
    [Child("Nickname")] Label mNickname;
    [Child("ItemName")] Label mItemName;

    protected override void Show(CityInviteValue invite)
    {
        mNickname.Text = $"[00ffff]{Label.LiteralLine(invite.nickname)}[-] [ffff00]邀请您加入";
        // If either row is missing, the nickname is already written but pictures, item name and
        // stars keep their former state.
        if (XmlModel.Get<XmlWealth>(invite.wealth_id) is not { } place || XmlModel.Get<XmlItemDirect>(place.map) is not { } map)
            return;
        mIcon.Picture = map.head_icon;
        mColor.Picture = "frame_color_" + map.quality;
        mBorder.Picture = "item_frame_" + map.quality;
        mItemName.WriteName(map.name, map.quality);
        // Quality 3 with five children lights the first three.
        for (var i = 0; i < mStars.Children.Count; i++)
            mStars.Children[i].Active = i < map.quality;
    }

    public void OnConfirm() => eventHandler?.Invoke(CONFIRM, Record);

    public void OnCancel() => eventHandler?.Invoke(CANCEL, Record);
}
