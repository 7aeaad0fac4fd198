namespace Sixfold;

/// <summary>A line of the chat. Only the sender's name in it answers a touch.</summary>
[ForScripts]
[OnTemplate("Chat/ChatMessageRenderer")]
public class UIChatMessageRender : UIActualSizeItemRenderer
{
    const int firstShownVip = 6;
    const string timeColor = "[ff9c00]";

    /// <summary>The red of other texts is lost on a dark ground.</summary>
    const string noticeColor = "[ff7a5c]";

    /// <summary>Between the text and the rim of its bubble.</summary>
    static readonly Vector2 margin = new(28, 12);

    public Label label = null!;

    /// <summary>Behind the text, on the side of whoever speaks; lines without one are just text.</summary>
    public Sprite? bubble;

    UIChatAddSpriteAtLabel? mFaces;

    protected UIChatAddSpriteAtLabel? Faces => mFaces ??= label.Object.Get<UIChatAddSpriteAtLabel>();

    /// <summary>At once, since the column is laid out in the same call.</summary>
    public override void InvalidNow()
    {
        mInvalidate = true;
        Validate();
    }

    protected override void CommitData()
    {
        if (mData is not ChatMessageValue value)
            return;
        Write(BuildMessage(value));
        Wrap(IsOwn(value) && !value.isNotice, value.isNotice);
    }

    /// <summary>Makes the bubble as large as the text, and puts it on the side of whoever speaks.</summary>
    protected void Wrap(bool isOwn, bool isNotice = false)
    {
        var size = label.PrintedSize;
        if (bubble is not null)
        {
            size += 2 * margin;
            bubble.Size = size;
            bubble.Picture = isNotice ? "bubble_notice" : isOwn ? "bubble_right" : "bubble_left";
            bubble.Object.X = isOwn ? label.Width + 2 * margin.X - size.X : 0;
        }

        (mActualWidth, mActualHeight) = ((int)size.X, (int)size.Y);
    }

    protected void Write(string text)
    {
        label.Text = text;
        Faces?.Refresh();
    }

    protected override void OnClick()
    {
        if (label.LinkAt(Object.Stage!.Input.World) is not null)
            eventHandler?.Invoke(ChatEventType.CLICK_NAME, mData);
    }

    public string BuildMessage(ChatMessageValue value, bool hasTime = true)
    {
        var time = hasTime ? Time(value.mtime) : "";
        var text = ChatText.Message(value.msg);
        if (value.channelId == ChatChannelType.PRIVATE)
            return $"{PrivateNames(value)}说:{text}{time}";
        if (value.isNotice)
            return ColorConfig.FormatText($"<{ChatText.Name(value.playerName)}> ", noticeColor) + text;
        return $"{Rank(value.cname)}{Vip(value.vip)}{Title(value.tname)}{Sender(value)}{Badge(value.huid)}说:{text}{time}";
    }

    static string PrivateNames(ChatMessageValue value)
    {
        var you = ColorConfig.FormatText("你", ColorConfig.BlueString);
        var to = ColorConfig.FormatText(" 对 ", "[00ff00]");
        return IsOwn(value) ? you + to + ColorConfig.FormatText(ChatText.Name(value.pname), ColorConfig.BlueString) : Sender(value) + to + you;
    }

    static bool IsOwn(ChatMessageValue value) => value.playerId == GlobalModel.GetUser().id;

    /// <summary>The link only marks the place: what it leads to is in the message itself, where no name can change it.</summary>
    static string Sender(ChatMessageValue value)
    {
        var name = ColorConfig.FormatText(ChatText.Name(value.playerName), ColorConfig.BlueString);
        return IsOwn(value) || value.data is null or { playerId: 0 } ? name : $"[url={value.data.playerId}]{name}[/url]";
    }

    static string Rank(string cname) => UserText.TitlePicture(cname) is { Length: > 0 } picture ? $" {{{picture}}} " : "";

    static string Vip(int vip) => vip < firstShownVip || !Config.IsShowVip ? "" : ColorConfig.FormatText($"[{UserText.Vip(vip)}]", ColorConfig.GreenString);

    static string Title(string tname) => string.IsNullOrEmpty(tname) ? "" : ColorConfig.FormatText(ChatText.Name($"[{tname}]"), ColorConfig.PurpleString);

    static string Badge(string huid) => !string.IsNullOrEmpty(huid) && XmlModel.Get<XmlGVGZuHui>(huid) is { } badge ? $"  {{{badge.logo_pic}}} " : "";

    static string Time(int mtime) => mtime < 1 ? "" : $"{timeColor} ({TimeHelper.GetTime(mtime):HH:mm})[-]";
}
