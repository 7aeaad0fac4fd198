/*
 * Shows one kind of bonus at the level handed over as data, beside the same bonus one level
 * higher, with both texts from ServerLeaderModel.Describe. CommitData reads the public type for
 * the title and both texts, so it has to be set before the data is committed.
 */
namespace Sixfold;

/// <summary>What the leader gets, or everybody.</summary>
[ForScripts]
[OnTemplate("ServerLeader/ServerLeaderAttributeCell")]
public sealed class UIServerLeaderAttributeAddItemRenderer : UIScriptBehaviour
{
    /// <summary>1 the leader's, 2 everybody's.</summary>
    public int type = 1;

    [Child("Title")] Label mTitle;
    [Child("AttributeNow/Title")] Label mNow;
    [Child("AttributeNow/Value")] Label mNowValue;
    [Child("AttributeNext/Title")] Label mNext;
    [Child("AttributeNext/Value")] Label mNextValue;

    readonly ServerLeaderModel mModel = ModelManager.GetModel<ServerLeaderModel>();

    protected override void CommitData()
    {
        if (mData is not int level)
            return;
        mTitle.Text = type == 1 ? "共主单人加成" : "全服玩家加成";
        (mNow.Text, mNowValue.Text) = ($"共主等级: {level}", mModel.Describe(level, type));
        // The table sets the cap: without a row for the next level the right side says so, and its
        // value is emptied so that no older text stays.
        var hasNext = XmlModel.Get<XmlLeaderAdd>(level + 1) is not null;
        (mNext.Text, mNextValue.Text) = (hasNext ? "下一等级" : "已达上限", hasNext ? mModel.Describe(level + 1, type) : "");
    }
}
