/*
 * Plays queued messages as lines that move and fade, a new one every 0.3 seconds. The Show
 * overloads lead to Enqueue on one shared instance, made when needed; Enqueue starts Play, which
 * takes a message, hands it to Float and schedules itself again until the queue is empty. Remove
 * destroys each line after its fade, and with the last one the instance too, so the next Show
 * starts afresh.
 */
namespace Sixfold;

/// <summary>Floating lines, such as changed attributes, played one after the other.</summary>
[ForScripts]
public class LabelPopup : Component
{
    const float spacing = 0.3f;
    const float margin = 16;

    static LabelPopup? mInstance;

    readonly Queue<string> mQueue = new();
    /// <summary>
    /// Lines on the screen now; at 0 the whole popup goes.
    /// </summary>
    int mCount;

    /// <summary>Lines that have been shown, gone or not.</summary>
    int mTop;
    /// <summary>
    /// True while a Play is scheduled, so that Enqueue doesn't start a second chain.
    /// </summary>
    bool mPlaying;
    bool mMoveRight;
    int mFontSize = 46;

    /// <summary>While lines are on the screen the direction and size of the first call hold.</summary>
    public static void Show(string msg, SceneObject? parent = null, bool isMoveRight = false, int fontSize = 24)
    {
        if (string.IsNullOrEmpty(msg))
            return;
        // An existing instance keeps its place as well: parent counts only when one is made.
        if (mInstance == null && (parent.Live() ?? PopupManager.Root) is { } place)
            mInstance = Make(place, isMoveRight, fontSize);
        mInstance.Live()?.Enqueue(msg);
    }

    public static void Show(List<string> msgs, SceneObject? parent = null)
    {
        foreach (var msg in msgs)
            Show(msg, parent);
    }

    public static void Show(string msgs, char spliter, SceneObject? parent = null, bool isMoveRight = false)
    {
        foreach (var msg in msgs.Split(spliter, StringSplitOptions.RemoveEmptyEntries))
            Show(msg, parent, isMoveRight);
    }

    public static void Show(AttributeValue? value, SceneObject? parent = null)
    {
        // The changes go out as one message; if all four are zero the text is empty and Show drops
        // it.
        if (value is not null)
            Show(AttributeText(value), parent);
    }

    public void Enqueue(string msg)
    {
        mQueue.Enqueue(msg);
        if (mPlaying)
            return;
        mPlaying = true;
        Play();
    }

    /// <summary>Over what it belongs to, or else over everything that is open.</summary>
    static LabelPopup Make(SceneObject parent, bool isMoveRight, int fontSize)
    {
        var place = new SceneObject("LabelPopup", parent);
        var panel = place.Add<Panel>();
        // One above the parent's panel, but at least 88: a panel at 100 gives 101.
        panel.Depth = Math.Max(88, (parent.GetAbove<Panel>()?.Depth ?? 0) + 1);
        panel.Order = 999;
        if (parent == PopupManager.Root)
            PopupManager.BringToFront(place, parent);
        var popup = place.Add<LabelPopup>();
        popup.mMoveRight = isMoveRight;
        popup.mFontSize = fontSize;
        return popup;
    }

    static string AttributeText(AttributeValue value) => string.Concat(
        Change("生命", value.hp, ""), Change("攻击", value.damage, "\n"), Change("物防", value.phyDefend, "\n"), Change("法防", value.magDefend, "\n"));

    /// <summary>
    /// 12.4 gives +12; a negative number brings its own minus sign and is wrapped in red markup.
    /// </summary>
    static string Change(string name, double value, string before) => value switch
    {
        > 0 => $"{before}{name}+{value:0}",
        < 0 => before + $"[ff0000]{name}{value:0}[-]",
        _ => "",
    };

    void Play()
    {
        if (!mQueue.TryDequeue(out var msg))
        {
            mPlaying = false;
            return;
        }

        if (AssetManager.Instace.LoadAtControls("LabelPopupRender") is { } template)
            Float(template.Make(Object), msg);
        UIDelayCall.Begin(Object, spacing, Play);
    }

    void Float(SceneObject line, string msg)
    {
        line.Position = mMoveRight ? new Vector2(-160, 0) : Vector2.Zero;
        if (line.GetBelow<Label>() is [var label, ..])
        {
            label.Text = "[00e600]" + msg + "[-]";
            label.FontSize = mFontSize;
            // Where they meet each one covers those before it, band and all.
            label.Depth = 2 * mTop;
            // Labels take even depths and bands the odd ones below: with mTop 3 the label is at 6
            // and the band at 5, above the previous label at 4.
            if (line.Find<Sprite>("Band") is { } band)
                (band.Depth, band.Height) = (label.Depth - 1, label.PrintedSize.Y + margin);
        }

        mCount++;
        mTop++;
        var move = Move.Begin(line, 0.7f, mMoveRight ? new Vector2(160, 0) : new Vector2(0, 180));
        move.Ease = Easing.Out;
        // A line lives about 0.7 + 0.3 + 0.05 = 1.05 seconds, longer than the spacing, so the
        // count stays above 0 while the queue still feeds new lines.
        move.Ended.AddOnce(() =>
        {
            var fade = Fade.Begin(line, 0.05f, 0);
            fade.Delay = 0.3f;
            fade.Ended.AddOnce(() => Remove(line));
        });
    }

    void Remove(SceneObject line)
    {
        line.Destroy();
        if (--mCount > 0)
            return;
        Object.Destroy();
        mInstance = null;
    }
}
