namespace Sixfold;

[ForScripts]
[OnTemplate("Blackuser/BlackuserItemRender")]
public sealed class UIBlackuserItemRender : UIItemRenderer
{
    [Child("Label")] Label mLabel;

    protected override void CommitData()
    {
        if (mData is ChatBlackUserValue user)
            mLabel.Text = ChatText.Name(user.username);
    }

    public void OnClickRemove() => eventHandler?.Invoke("RemoevBlackuser", mData);
}
