namespace Sixfold;

/// <summary>What the model of the siege tells, and, from MATCH_FINISH on, what rows and duels tell the views around them.</summary>
[ForScripts]
public static class GroupWarEventType
{
    public const string INIT_SUCCEED = "InitSucceed";
    public const string GET_SIGN_LIST_SUCCEED = "GetSignListSucceed";
    public const string SIGN_SUCCEED = "SignSucceed";
    public const string GET_ADDITION_SUCCEED = "GetAdditionSucceed";
    public const string GET_PLAYER_RANK_SUCCEED = "GetPlayerRankSucceed";
    public const string GET_FAMILY_RANK_SUCCEED = "GetFamilyRankSucceed";
    public const string GET_PRELIMINARY_THREE_SUCCEED = "GetPreliminaryThreeSucceed";
    public const string GET_CITY_MASTER_SUCCEED = "GetCityMasterSucceed";
    public const string GET_CITY_INFO_SUCCEED = "GetCityInfoSucceed";
    public const string GET_CITY_FIGHT_SUCCEED = "GetCityFightSucceed";
    public const string GET_STRONGHOLD_MASTER_SUCCEED = "GetStrongholdMasterSucceed";
    public const string GET_STRONGHOLD_INFO_SUCCEED = "GetStrongholdInfoSucceed";
    public const string GET_STRONGHOLD_SIGN_SUCCEED = "GetStrongholdSignSucceed";
    public const string GET_STRONGHOLD_FIGHT_SUCCEED = "GetStrongholdFightSucceed";
    public const string STRONGHOLD_SIGN_SUCCEED = "StrongholdSignSucceed";
    public const string GET_PALACE_MASTER_SUCCEED = "GetPalaceMasterSucceed";
    public const string GET_PALACE_INFO_SUCCEED = "GetPalaceInfoSucceed";
    public const string GET_PALACE_FIGHT_SUCCEED = "GetPalaceFightSucceed";
    public const string GET_PALACE_PARTY_SUCCEED = "GetPalacePartySucceed";
    public const string GET_BATTLE_RECORD_SUCCEED = "GetRecordSucceed";
    public const string GET_STORE_SUCCEED = "GetStoreSucceed";
    public const string BUY_STORE_SUCCEED = "BuyStoreSucceed";

    /// <summary>For scripts, which can show another offer; the client itself asks for the store again.</summary>
    public const string REFRESH_STORE_SUCCEED = "RefreshStoreSucceed";
    public const string GET_MESSAGE_SUCCEED = "GetMessageSucceed";
    public const string GET_CHAT_LIST_SUCCEED = "GetChatListSucceed";

    /// <summary>With what the player had written.</summary>
    public const string SEND_CHAT_FAILED = "SendChatFailed";

    /// <summary>A duel has been shown to its end.</summary>
    public const string MATCH_FINISH = "MatchFinish";

    /// <summary>Its first blow has landed.</summary>
    public const string SHAKE_SCENE = "ShakeScene";

    /// <summary>The player wants to see the whole fight.</summary>
    public const string CHECK_REPORT = "CheckReport";

    /// <summary>What the window has counted down to is there.</summary>
    public const string TIME_FINISH = "TimeFinish";
}
