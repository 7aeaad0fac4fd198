/*
 * Turns a tap on the close button into the ClickClose trigger; NewBulletinBoardController listens
 * through onTrigger and does the hiding itself.
 */
namespace Sixfold;

/// <summary>The board's way out.</summary>
[ForScripts]
[OnTemplate("NewBulletinBoard/NewBulletinBoardModule", "Popup/BtnPanel")]
public sealed class NewBulletinBoardCloseCanvas : UIScriptBehaviour
{
    public const string ClickClose = "ClickClose";

    [Child("CloseBtn")] Button mClose;

    protected override void OnStart()
    {
        mClose.Clicked.Add(OnClose);
        base.OnStart();
    }

    public void OnClose() => onTrigger?.Invoke(ClickClose, null);
}
