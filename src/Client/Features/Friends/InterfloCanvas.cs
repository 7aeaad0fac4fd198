/*
 * Builds a button for each action in Data and reports the one pressed through eventHandler.
 * Setting Data or Name only raises a flag; OnFrame then rebuilds the buttons or the sentence, each
 * on its own, so a new friend needs no new buttons. Once the grid has placed them, Layout fits the
 * panel around them. The choice is sent without the friend, whom the listener has to remember.
 */
using System.Collections;

namespace Sixfold;

/// <summary>What can be done with one friend.</summary>
[ForScripts]
[OnTemplate("Friend/FriendModule", "InterfloCanvas")]
public sealed class InterfloCanvas : Component
{
    [Child("Title")] SceneObject mTitle;
    [Child("Form")] UIAutoSize mForm;
    [Child("Form/Canvas")] UIAutoSize mCanvas;
    [Child("Form/Canvas/BtnList")] Grid mButtons;
    [Child("Close")] Button mClose;
    [Child("InfoLabel")] Label mInfo;

    public TypeEventHandler? eventHandler;

    IList? mData;
    string mName = "";
    bool mIsDataInvalid;
    bool mIsNameInvalid;

    /// <summary>The actions, each a <see cref="ManageButtonValue"/>.</summary>
    public IList? Data
    {
        get => mData;
        set
        {
            mData = value;
            mIsDataInvalid = true;
        }
    }

    /// <summary>The friend's.</summary>
    public string Name
    {
        get => mName;
        set
        {
            mName = value;
            mIsNameInvalid = true;
        }
    }

    protected override void OnStart() => mClose.Clicked.Add(OnClose);

    protected override void OnFrame(float elapsed)
    {
        if (mIsDataInvalid && mData is not null)
            CommitData();
        // Cleared for null as well: the old buttons then stay, and nothing is tried until Data is
        // set again.
        mIsDataInvalid = false;
        if (mIsNameInvalid)
            mInfo.Text = $"想和你的好友[00ffff]{Label.LiteralLine(mName)}[-]做些什么呢？";
        mIsNameInvalid = false;
    }

    public void CommitData()
    {
        // Removes the buttons of the last list, or the new ones would be added to them.
        Util.ClearChild(mButtons.Object);
        if (AssetManager.Instace.LoadAtModule("ButtonItemRenderer", ModuleName.ArmyGroup) is not { } template)
            return;
        foreach (var action in mData!)
        {
            var cell = template.Make(mButtons.Object).Get<UIButtonItemRenderer>()!;
            cell.eventHandler = OnRenderHandler;
            cell.Data = action;
        }

        // Registered before Place, so the call isn't missed however soon the grid is done; the
        // sizes depend on where the buttons lie.
        mButtons.Placed.AddOnce(Layout);
        mButtons.Place();
    }

    /// <summary>The panel is as high as its buttons need.</summary>
    public void Layout()
    {
        // From the inside out, as the form takes its size from the canvas within it.
        mCanvas.Resize();
        mForm.Resize();
        // The upper edge, measured from the middle. A form 400 high gives 200, which puts the
        // title at 171 and the close button and sentence at 142.
        var top = mForm.Object.Get<Widget>()!.Height / 2;
        mTitle.Y = top - 29;
        mClose.Object.Position = new Vector2(219, top - 58);
        mInfo.Object.Y = top - 58;
    }

    public void OnRenderHandler(string type, object? data)
    {
        if (type == UIButtonItemRenderer.CLICK && data is string action && action != FriendEventType.RETURNS)
            eventHandler?.Invoke(action, null);
        // Closes after RETURNS too, which is the whole effect of that button.
        OnClose();
    }

    public void OnClose() => Object.Active = false;
}
