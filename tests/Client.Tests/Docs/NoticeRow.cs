namespace Sixfold.Tests.Docs;

[OnTemplate("Sample/NoticeRow")]
public sealed class NoticeRow : UIItemRenderer
{
    [Child("Name")] Label name;

    protected override void CommitData() => name.Text = (string)mData!;

    public void OnGet() => eventHandler?.Invoke("get", mData);
}
