/*
 * Shows a short-lived text that removes itself after its animation. The static show makes it from
 * a template, sets its fields and calls InvalidNow, at once or after a delay; CommitData writes
 * the label and starts Drift or Pop, whose last fade calls Close. The static mCount holds the
 * texts made by show and not yet destroyed, and decides the delay and depth of the next one.
 */
namespace Sixfold;

/// <summary>One floating text that fades in and drifts, or pops, and then fades out.</summary>
[ForScripts]
public class FloatText : UIAutoCommitBehaviour
{
    public static readonly string NORMAL = "normal";
    public static readonly string SCALE = "scale";

    static int mCount;
    static float mDuration;

    Label? mLblText;
    string mText = "";
    string mColor = "";
    Vector2 mBegin;
    Vector2 mAfter;
    int mFontSize;
    string mType = "";
    bool mIsCounted;

    public string Text
    {
        get => mText;
        set => mText = value;
    }

    /// <summary>Markup put in front of the text.</summary>
    public string Color
    {
        set => mColor = value;
    }

    public int FontSize
    {
        get => mFontSize;
        set => mFontSize = value;
    }

    public Vector2 Begin
    {
        get => mBegin;
        set => mBegin = value;
    }

    public Vector2 After
    {
        get => mAfter;
        set => mAfter = value;
    }

    /// <summary>Those made together begin half a second apart, unless they may cross.</summary>
    public static void show(string str, int fontSize = 40, string color = "[ffffff]", int beginX = 0, int beginY = 0, int afterX = 0, int afterY = 100,
        float duration = 0.6f, int depth = 888, bool IsCorss = false, string type = "normal", SceneObject? parent = null)
    {
        if (AssetManager.Instace.LoadAtControls("FloatText") is not { } template || (parent.Live() ?? PopupManager.Root) is not { } place)
            return;
        mDuration = duration;
        mCount++;
        var made = template.Make(place);
        made.Position = Vector2.Zero;
        if (made.Get<Panel>() is { } panel)
            panel.Depth = depth + mCount;
        var text = made.Get<FloatText>()!;
        text.mText = str;
        text.mFontSize = fontSize;
        text.mColor = color;
        text.mBegin = new Vector2(beginX, beginY);
        text.mAfter = new Vector2(afterX, afterY);
        text.mType = type;
        // Marks the instance for OnDestroyed, so that only those that raised mCount lower it.
        text.mIsCounted = true;
        // With two texts still alive the third makes mCount 3 and waits (3 - 1) * 0.5 = 1 second;
        // a lone text waits 0.
        if (IsCorss)
            text.InvalidNow();
        else
            UpdateManager.GetInstance().DelayCall(text.InvalidNow, (mCount - 1) * 0.5f);
    }

    public void Close()
    {
        if (!IsDestroyed)
            Object.Destroy();
    }

    /// <summary>Texts also go with the screen that they belong to.</summary>
    protected override void OnDestroyed()
    {
        if (mIsCounted)
            mCount--;
    }

    protected override void OnStart()
    {
        mLblText = Object.Find<Label>("Label");
        // Blank until CommitData, so the template's own text stays hidden during the delay.
        if (mLblText is not null)
            mLblText.Text = "";
        base.OnStart();
    }

    protected override void CommitData()
    {
        // The delayed call can arrive after the text has gone with its screen.
        if (IsDestroyed || mLblText is null)
            return;
        mLblText.FontSize = mFontSize;
        mLblText.Text = mColor + mText;
        mLblText.Object.Position = mBegin;
        if (mType == NORMAL)
            Drift();
        else if (mType == SCALE)
            Pop();
    }

    void Drift()
    {
        var fade = Fade.Begin(Object, mDuration, 1, 0);
        // Once faded in, the same fade waits a second and runs backwards. Close is added only now,
        // or it would already run at the end of the fade-in.
        fade.Ended.AddOnce(() =>
        {
            fade.Delay = 1;
            fade.Ended.AddOnce(Close);
            fade.PlayBackward();
        });
        Move.Begin(mLblText!.Object, mDuration * 0.5f, mAfter).Ease = Easing.In;
    }

    void Pop()
    {
        // Grows from 0.9 to 1.2 and settles at 1, each in 0.1 seconds; the fade waits 1 second, so
        // Close follows at about 1.3.
        Object.Scale = new Vector2(0.9f);
        Grow.Begin(Object, 0.1f, new Vector2(1.2f)).Ended.AddOnce(() => Grow.Begin(Object, 0.1f, Vector2.One));
        var fade = Fade.Begin(Object, 0.3f, 0);
        fade.Delay = 1;
        fade.Ended.AddOnce(Close);
    }
}
