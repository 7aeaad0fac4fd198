namespace Sixfold.LocalServer.Features;

/// <summary>What the notice service says before anybody has logged in: nothing, in its own forms.</summary>
static class Notices
{
    const string NothingToShow = "0*0**0********0**1";

    [Posted("/api/loginmsg/allHotUpdate.php")]
    static string Update() => "1*正在更新资源，请稍候";

    [Posted("/api/gameapi/getGameVersion.php")]
    static string Version() => "";

    [Posted("/api/loginmsg/allServerMessage.php")]
    [Posted("/api/loginmsg/getLoginMessage.php")]
    static string Message() => NothingToShow;
}
