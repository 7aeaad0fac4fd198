/*
 * Gives scripts the channel's extras, such as toolbar, user centre, forum and customer service,
 * and lets them pause the game. Calls to the kit go through the sdk field that Init sets and are
 * skipped while it is null. What the scripts ask about user, device or channel is answered only in
 * the log.
 */
namespace Sixfold;

/// <summary>Further functions of the channel, for the scripts.</summary>
public sealed partial class QuickMgr
{
    public void onShowToolbar() => sdk?.ShowToolbar();

    public void onHideToolbar() => sdk?.HideToolbar();

    public void onEnterUserCenter() => sdk?.Call(SdkFunction.UserCentre);

    public void onOpenFloatUserCenter() => sdk?.OpenFloatingCentre();

    public void onEnterBBS() => sdk?.Call(SdkFunction.Forum);

    public void onEnterCustomer() => sdk?.Call(SdkFunction.CustomerService);

    public void onGetGoodsInfos()
    {
        Logger.Log("onGetGoodsInfos");
        sdk?.Call(SdkFunction.GoodsInformation);
    }

    public void onPauseGame()
    {
        // Time stops even without a kit; onResumeGame sets the scale to 1, whatever it was before.
        Stage.Current.TimeScale = 0;
        sdk?.Call(SdkFunction.GamePaused);
    }

    public void onResumeGame() => Stage.Current.TimeScale = 1;

    public void onUserId() => Tell(nameof(onUserId), sdk?.UserId);

    public void ongetDeviceId() => Tell(nameof(ongetDeviceId), sdk?.DeviceId);

    public void onChannelType() => Tell(nameof(onChannelType), sdk?.ChannelType.ToString());

    /// <summary>
    /// Without a kit the comparison with true fails, so the answer is "no".
    /// </summary>
    public void onFuctionSupport(int code) => Tell(nameof(onFuctionSupport), sdk?.Supports(code) == true ? "yes" : "no");

    public void onGetConfigValue(string key) => Tell(nameof(onGetConfigValue), $"{key}: {sdk?.Setting(key)}");

    internal string? ShowToolbarWithResult() => sdk?.Call(SdkFunction.ShowToolbar);

    static void Tell(string name, string? value) => Logger.Log($"title: {name}, message: {value}");
}
