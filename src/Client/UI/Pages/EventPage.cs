namespace Sixfold;

/// <summary>What the pages of timed events have in common: a title, a few words, how long it lasts, and rows. It comes with the look "eventPage".</summary>
[ForScripts]
public sealed class EventPage : Component
{
    [Child("Title")] Label mTitle;
    [Child("About")] Label mAbout;
    [Child("Time")] Countdown mTime;
    [Child("ScrollView/ListContent", Optional = true)] UIListContent? mList;

    /// <summary>The template of a row.</summary>
    public Template? row;

    /// <summary>Hears what the player does in the rows.</summary>
    [NotForScripts]
    public TypeEventHandler? Handler
    {
        set => mList?.eventHandler = value;
    }

    public string Title
    {
        set => mTitle.Text = value;
    }

    /// <summary>Servers write line breaks as \n.</summary>
    public string About
    {
        set => mAbout.Text = value.Replace("\\n", "\n");
    }

    /// <param name="over">Called when the event ends before the player's eyes; mostly it asks anew.</param>
    [NotForScripts]
    public void Begin(int seconds, Action? over = null, string text = "活动剩余时间：[00ff00]{days}[-]") => mTime.Begin(seconds, text, over);

    public void Fill(ListCollection rows) => mList?.DataProvider = rows;

    protected override void OnCreated() => mList?.ItemRenderer = row;

    /// <summary>What the page has opened offers nothing any more.</summary>
    protected override void OnDestroyed()
    {
        RewardPreviewPopup.Hide();
        ShopBuyWin.Hide();
    }
}
