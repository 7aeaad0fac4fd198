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
}
