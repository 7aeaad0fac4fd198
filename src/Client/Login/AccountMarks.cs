namespace Sixfold;

/// <summary>What this device remembers of each account by its name.</summary>
static class AccountMarks
{
    /// <summary>Binding is to be offered at the next entry.</summary>
    public const int Offered = 101;

    /// <summary>The offer was taken or declined.</summary>
    public const int Settled = 102;

    const int unknown = 100;

    /// <summary>The client's own keys. An account may be called the same, and must not change a setting by that.</summary>
    static readonly HashSet<string> taken =
    [
        "resVersion", "xmlVersion", "CHANNEL_MAP_VERSION", "Music", "Sound", "username", "isGuest", "IsOldPlayer", "PrivaceStr", "isHideVipOnly",
        "IsHideFriendshipEatAlert", "channelName", "channelHost", "channelPort", "channelFlag", "channelName2", "channelHost2", "channelPort2", "channelFlag2",
    ];

    public static bool HasAgreed(string account) => Services.Preferences.GetInt(Key(account)) != 0;

    public static void SetAgreed(string account) => Services.Preferences.Set(Key(account), 1);

    public static int Binding(string account) => Services.Preferences.GetInt(account + "!bind", unknown);

    public static void SetBinding(string account, int mark) => Services.Preferences.Set(account + "!bind", mark);

    // Keys of settings that belong to single players begin with a number.
    static string Key(string account) => taken.Contains(account) || account is [>= '0' and <= '9', ..] ? "account:" + account : account;
}
