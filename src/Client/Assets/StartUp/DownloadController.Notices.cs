/*
 * Runs the two message boxes of the start-up view. ShowAlert keeps one handler, which a button's
 * click hands its answer to through Close; the notice is requested by OnGameBrocast and shown or
 * hidden when its reply comes.
 */
namespace Sixfold;

public sealed partial class DownloadController
{
    [Child("Alert")] SceneObject mAlert;
    [Child("Alert/Text")] Label mAlertLabel;
    [Child("Alert/ButtonGrid")] Grid mButtonGrid;
    [Child("Alert/ButtonGrid/YES")] SceneObject yesButton;
    [Child("Alert/ButtonGrid/NO")] SceneObject noButton;
    [Child("Brocast")] SceneObject mBrocast;
    [Child("Brocast/StopTakingCanvas/Label")] Label mBrocastLabel;

    CloseEventHandler? mCloseHandler;

    public void OnClickYes() => Close(1);

    public void OnClickNo() => Close(2);

    void ShowAlert(string text, uint flags, CloseEventHandler closeHandler)
    {
        // A second alert replaces the handler of one still open, which then gets no answer.
        mCloseHandler = closeHandler;
        mAlertLabel.Text = text;
        yesButton.Active = (flags & Alert.YES) != 0;
        noButton.Active = (flags & Alert.NO) != 0;
        mAlert.Active = true;
        // Comes after the buttons are switched, so that the grid is laid out with their new state.
        mButtonGrid.Place();
    }

    void Close(int detail)
    {
        // The handler is taken out and the alert hidden before the call, so a handler may open the
        // next alert without having it wiped.
        var handler = mCloseHandler;
        mCloseHandler = null;
        mAlert.Active = false;
        handler?.Invoke(detail);
    }

    /// <summary>Asks for the notice that is shown while files are fetched.</summary>
    void OnGameBrocast()
    {
        var address = $"http://{Config.PreHost}/api/loginmsg/allHotUpdate.php";
        Log.Info("请求：" + address);
        HttpHelper.CreatePostHttpResponse(address, null, GameBrocastCallback, 10000);
    }

    void GameBrocastCallback(object? reply)
    {
        // The reply may arrive after this view is gone.
        if (IsDestroyed)
            return;
        Log.Info("热更游戏公告返回:" + reply);
        // The notice is the second part between stars, and the first must not be empty: "1*Hello"
        // shows "Hello", "*Hello" hides the box.
        if (reply is string text && text != "error" && text.Split('*') is [{ Length: > 0 }, var notice, ..])
        {
            mBrocastLabel.Text = notice;
            mBrocast.Active = true;
        }
        else
        {
            mBrocast.Active = false;
        }
    }
}
