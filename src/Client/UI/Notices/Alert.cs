/*
 * Shows a message box with up to two answer buttons and reports the answer to a callback. Show and
 * LuaShow build the box through Make, store the callback, and let Fill set the fields and call
 * CommitData, which writes them to the widgets. The click methods all end in Close, which removes
 * the popup and then calls back. The static mCount is shared by the boxes and puts later ones
 * above those already open.
 */
namespace Sixfold;

/// <summary>The common message box. Its close handler receives 1 for yes and 2 for no.</summary>
[ForScripts]
public class Alert : DisableBehaviour
{
    public const uint YES = 1;
    public const uint NO = 2;

    /// <summary>Without the second, fixed-size blocker.</summary>
    public const uint NONMODAL = 0x8000;

    const int TextBelowTitle = 20;
    const int TextAlone = 46;

    static readonly Vector2 blocker = new(640, 1280);

    /// <summary>Boxes that have run their first frame and are not yet closed.</summary>
    static int mCount;

    public SceneObject? yesButton;
    public SceneObject? noButton;

    /// <summary>Hidden unless the opener shows it: for questions that both buttons answer.</summary>
    public SceneObject? closeButton;
    public Grid? buttonGrid;
    public Sprite? uiBackground;
    public Label? uiTitle;
    public Label? uiText;
    public Label? uiYesLabel;
    public Label? uiNoLabel;

    CloseEventHandler? mCloseHandler;
    /// <summary>
    /// Used by Close only when mCloseHandler is null.
    /// </summary>
    CloseEventHandler? mLuaCloseHandler;
    string mTitle = "";
    string mText = "";
    Colour mColor = Colour.Black;
    uint mFlags = YES;
    string mLabelYes = "确定";
    string mLabelNo = "取消";

    /// <summary>
    /// Like Title, Text and TxtColor, this only stores the value; CommitData must run before it
    /// shows.
    /// </summary>
    public uint Flags
    {
        set => mFlags = value;
    }

    public string Title
    {
        set => mTitle = value;
    }

    public string Text
    {
        set => mText = value;
    }

    public Colour TxtColor
    {
        set => mColor = value;
    }

    public CloseEventHandler? CloseHandler
    {
        set => mCloseHandler = value;
    }

    public CloseEventHandler? LuaCloseHandler
    {
        set => mLuaCloseHandler = value;
    }

    public string LabelYes
    {
        // Unlike the title and text, this goes to the label at once.
        set
        {
            mLabelYes = value;
            Write(uiYesLabel, value);
        }
    }

    public string LabelNo
    {
        set
        {
            mLabelNo = value;
            Write(uiNoLabel, value);
        }
    }

    public static Alert? Show(string text = "", string title = "提示", uint flags = YES, SceneObject? parent = null, CloseEventHandler? closeHandler = null, int color = 0)
    {
        if (Make(parent) is not { } alert)
            return null;
        alert.mCloseHandler = closeHandler;
        alert.Fill(text, title, flags, color);
        // Flags without the NONMODAL bit, such as YES | NO = 3, add the extra blocker.
        if ((flags & NONMODAL) == 0)
            alert.Object.Add<TouchArea>().Size = blocker;
        return alert;
    }

    /// <summary>A question of which only a yes has consequences.</summary>
    [NotForScripts]
    public static void Ask(string question, Action agreed, string title = "") => Show(question, title, YES | NO, null, answer =>
    {
        // A no (2) or the close button (0) is dropped.
        if (answer == 1)
            agreed();
    });

    /// <summary>Always with both buttons.</summary>
    public static Alert? LuaShow(string text = "", string title = "提示", SceneObject? parent = null, CloseEventHandler? closeHandler = null, int color = 0)
    {
        if (Make(parent) is not { } alert)
            return null;
        alert.mLuaCloseHandler = closeHandler;
        alert.Fill(text, title, YES | NO, color);
        return alert;
    }

    protected override void OnStart()
    {
        mCount++;
        base.OnStart();
    }

    public void CommitData()
    {
        if (uiText != null)
        {
            uiText!.Text = "[ffffff]" + mText + "[-]";
            uiText.Tint = mColor;
            uiText.Object.Position = new Vector2(0, mTitle.Length > 0 ? TextBelowTitle : TextAlone);
        }

        Write(uiTitle, mTitle);
        Write(uiYesLabel, mLabelYes);
        Write(uiNoLabel, mLabelNo);
        Show(yesButton, YES);
        Show(noButton, NO);
        // Comes after both Show calls, which decide which buttons are active.
        Layout();
    }

    public void Layout() => buttonGrid.Live()?.Place();

    public void Close(uint detail)
    {
        // A box that is already gone neither calls back nor lowers the count again.
        if (IsDestroyed)
            return;
        var handler = mCloseHandler ?? mLuaCloseHandler;
        // Cleared first and invoked last: the callback runs at most once, and when it opens
        // another box this one has already left the popups and the count.
        mCloseHandler = mLuaCloseHandler = null;
        PopupManager.RemovePopup(Object);
        mCount--;
        handler?.Invoke((int)detail);
    }

    public void OnClickYes() => Close(1);

    public void OnClickNo() => Close(2);

    /// <summary>
    /// 0 is neither yes nor no, so a callback can tell a dismissal apart.
    /// </summary>
    public void OnClickClose() => Close(0);

    static Alert? Make(SceneObject? parent)
    {
        if (AssetManager.Instace.LoadAtCommon("Alert")?.Make() is not { } popup)
            return null;
        PopupManager.AddPopup(popup, true, true, parent);
        // With two boxes started and still open, the next gets DepthConfig.Alert + 2.
        if (popup.Get<Panel>() is { } panel)
            panel.Depth = DepthConfig.Alert + mCount;
        return popup.Get<Alert>();
    }

    void Fill(string text, string title, uint flags, int color)
    {
        mText = text;
        mTitle = title;
        mFlags = flags;
        // 0 selects the default Palette.Words; other numbers are looked up in ColorConfig.
        mColor = color == 0 ? Palette.Words : Palette.Of(ColorConfig.GetColor(color));
        CommitData();
    }

    void Show(SceneObject? button, uint flag)
    {
        // Flags of 1 show the yes button (1 & 1 = 1) and hide the no button (1 & 2 = 0).
        if (button.Live() is { } shown)
            shown.Active = (mFlags & flag) != 0;
    }

    static void Write(Label? label, string text)
    {
        if (label.Live() is { } written)
            written.Text = text;
    }
}
