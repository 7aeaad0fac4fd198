namespace Sixfold;

/// <summary>What this device remembers of each account, under its name and an ending that no setting has: accounts can be called anything.</summary>
static class AccountMarks
{
    /// <summary>Binding is to be offered at the next entry.</summary>
    public const int Offered = 101;

    /// <summary>The offer was taken or declined.</summary>
    public const int Settled = 102;

    const int unknown = 100;

    public static bool HasAgreed(string account) => Services.Preferences.GetInt(account + "!agreed") != 0;

    public static void SetAgreed(string account) => Services.Preferences.Set(account + "!agreed", 1);

    public static int Binding(string account) => Services.Preferences.GetInt(account + "!bind", unknown);

    public static void SetBinding(string account, int mark) => Services.Preferences.Set(account + "!bind", mark);
}
