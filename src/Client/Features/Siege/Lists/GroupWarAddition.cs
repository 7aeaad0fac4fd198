/*
 * Shows a guild's last rank and its attribute bonuses once it is given a GroupWarAdditionValue.
 */
namespace Sixfold;

/// <summary>What encourages a guild that didn't do well last week.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarAddition")]
public sealed class GroupWarAddition : UIScriptBehaviour
{
    [Child("Rank")] Label mRank;
    [Child("Attribute")] Label mAttribute;

    public void OnClose() => Object.Destroy();

    protected override void CommitData()
    {
        if (mData is not GroupWarAdditionValue bonus)
            return;
        mRank.Text = $"[ffff00]上轮军团排名：[00ff00]{bonus.order_num}";
        // A type without a table row gives an empty string, which is filtered out to avoid a blank
        // line. With num_type 2 a value of 5 ends in "+5%".
        mAttribute.Text = string.Join('\n', bonus.listvo.Select(static raised =>
            XmlModel.Get<XmlNumericBaseCell>(raised.type) is { } row ? $"{row.display} +{raised.value}{(row.num_type is 2 or 3 ? "%" : "")}" : "").Where(static line => line.Length > 0));
    }
}
