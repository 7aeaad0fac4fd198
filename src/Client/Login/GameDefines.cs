/*
 * Gives each game type its symbol and its folder name, and offers the two that belong to
 * LocalDefines.GameType. That is the constant VT2, so PackageFlag is "vt2" and GlobalSymbol is
 * "VORTAN_2".
 */
namespace Sixfold;

[ForScripts]
public static class GameEnum
{
    public enum GAME_TYPE
    {
        NONE,
        TN1,
        TN2,
        TN3,
        TN4,
        TN5,
        TN6,
        VT1,
        VT2,
    }
}

/// <summary>Names of the games that share this client.</summary>
public static class GameDefines
{
    public sealed record GameInfo(string Symbol, string PackageFlag);

    /// <summary>
    /// A type that GameType is set to needs an entry here, or both properties below throw
    /// KeyNotFoundException; NONE has none.
    /// </summary>
    public static readonly IReadOnlyDictionary<GameEnum.GAME_TYPE, GameInfo> GamePackageFlag = new Dictionary<GameEnum.GAME_TYPE, GameInfo>
    {
        [GameEnum.GAME_TYPE.TN1] = new("TARNE", "tn"),
        [GameEnum.GAME_TYPE.TN2] = new("TARNE_2", "tn2"),
        [GameEnum.GAME_TYPE.TN3] = new("TARNE_3", "tn3"),
        [GameEnum.GAME_TYPE.TN4] = new("TARNE_4", "tn4"),
        [GameEnum.GAME_TYPE.TN5] = new("TARNE_5", "tn5"),
        [GameEnum.GAME_TYPE.TN6] = new("TARNE_6", "tn6"),
        [GameEnum.GAME_TYPE.VT1] = new("VORTAN", "vt"),
        [GameEnum.GAME_TYPE.VT2] = new("VORTAN_2", "vt2"),
    };

    /// <summary>This game's folder on the content servers.</summary>
    public static string PackageFlag => GamePackageFlag[LocalDefines.GameType].PackageFlag;

    public static string GlobalSymbol => GamePackageFlag[LocalDefines.GameType].Symbol;
}
