/*
 * Shows one notice and passes it on as "get" when its button is pressed.
 */
namespace Sixfold.Tests.Docs;

[OnTemplate("Sample/NoticeRow")]
public sealed class NoticeRow : Cell<string>
{
    [Child("Name")] Label name;

    protected override void Show(string notice) => name.Text = notice;

    public void OnGet() => eventHandler?.Invoke("get", Record);
}
