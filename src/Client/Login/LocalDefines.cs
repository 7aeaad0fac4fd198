/*
 * Fixes which game this client is and names some channel defines. LoginBg2Check depends on
 * EnvUtil.ChannelDefine, so it should be asked only after that has been read.
 */
namespace Sixfold;

[ForScripts]
public static class LocalDefines
{
    public const GameEnum.GAME_TYPE GameType = GameEnum.GAME_TYPE.VT2;
    public const string CHARGE_TEST = "CHARGE_TEST";
    public const string NW_TEST = "NW_TEST";
    public const string NW_TEST_QUICK = "NW_TEST_QUICK";
    public const string NW_TEST_WHITE = "NW_TEST_WHITE";
    public const bool IsGameVT = true;

    /// <summary>Two editions of one publisher have a login screen of their own look.</summary>
    public static bool LoginBg2Check
    {
        get
        {
            // An empty define is logged, and the list is searched for it all the same.
            if (EnvUtil.ChannelDefine.Length == 0)
                Logger.LogError("渠道标识为空");
            return BuildSettings.Current.OtherLoginLook.Contains(EnvUtil.ChannelDefine);
        }
    }
}
