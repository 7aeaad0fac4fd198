namespace Sixfold;

/// <summary>The account that was used last on this device. Its password lies among the secrets, never among the preferences.</summary>
static class SavedAccount
{
    const string nameKey = "username";
    const string secret = "password";

    public static string Name => Services.Preferences.GetText(nameKey);

    public static AccountValue Read() => new() { username = Name, password = Services.Credentials.Read(secret) ?? "" };

    public static void Write(AccountValue account)
    {
        // What stands in for no password must not replace a real one.
        if (account.password != BuildSettings.Current.NoPassword || account.username != Name || Services.Credentials.Read(secret) is null)
            Services.Credentials.Write(secret, account.password);
        Services.Preferences.Set(nameKey, account.username);
    }
}
