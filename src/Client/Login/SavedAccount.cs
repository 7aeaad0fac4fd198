namespace Sixfold;

/// <summary>The account that was used last on this device. Its password lies among the secrets, never among the preferences.</summary>
static class SavedAccount
{
    const string nameKey = "username";
    const string secret = "password";
    const string guestKey = "isGuest";

    /// <summary>Empty before the first login.</summary>
    public static string Name
    {
        get => Services.Preferences.GetText(nameKey);
        set => Services.Preferences.Set(nameKey, value);
    }

    public static string Password
    {
        set => Services.Credentials.Write(secret, value);
    }

    /// <summary>In guest editions: the player has no account of their own yet.</summary>
    public static bool IsGuest
    {
        get => Services.Preferences.GetInt(guestKey) == 1;
        set => Services.Preferences.Set(guestKey, value ? 1 : 0);
    }

    /// <summary>Whoever begins in a guest edition is a guest.</summary>
    public static void BeginAsGuest()
    {
        if (!Services.Preferences.Has(guestKey))
            IsGuest = true;
    }

    public static AccountValue Read() => new() { username = Name, password = Services.Credentials.Read(secret) ?? "" };

    public static void Write(AccountValue account)
    {
        // What stands in for no password must not replace a real one.
        if (account.password != BuildSettings.Current.NoPassword || account.username != Name || Services.Credentials.Read(secret) is null)
            Password = account.password;
        Name = account.username;
    }
}
