/*
 * Copies the current user's values into the labels and the sprite whenever UpdateUserInfo is
 * called, and skips those that are not set. Gold goes through StringHelper.Short, while silver is
 * written in full.
 */
namespace Sixfold;

/// <summary>A summary of the player, for screens that scripts make.</summary>
[ForScripts]
public sealed class FateUserInfoController : Component
{
    public Label? level;
    public Label? userName;
    public Label? silver;
    public Label? gold;
    public Sprite? vip;

    public void UpdateUserInfo()
    {
        var user = GlobalModel.GetUser();
        level?.Text = $"{user.level}";
        userName?.Text = Label.LiteralLine(user.nickname);
        silver?.Text = $"{user.silver}";
        gold?.Text = StringHelper.Short(user.gold);
        vip?.Picture = $"{user.vip_lv}";
    }
}
