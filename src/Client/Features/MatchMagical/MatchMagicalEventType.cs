namespace Sixfold;

public static class MatchMagicalEventType
{
    public const string GET_MATCH_MAGICAL_RESULT = "getMatchMagicalResult";

    /// <summary>Whoever has signed up and bowed has nothing left to do.</summary>
    public const string MATCH_MAGICAL_RED_ROT = "MatchMagicalRedRot";
    public const string GET_MAGIC_BATTLE_REVISE_RESULT = "getMagicBattleReviseResult";
    public const string CHEER_BATTLE_RESULT = "cheerBattleResult";
    public const string MATCH_MY_GAME_RESULT = "matchMyGameResult";
    public const string WORSHIP_CHAMP_RESULT = "worshipChampResult";
}
