namespace Sixfold;

/// <summary>Where the account service of the chosen server answers, and how requests to it are signed.</summary>
static class AccountService
{
    /// <summary>Milliseconds until a request is given up.</summary>
    public const int Patience = 10_000;

    /// <summary>Passwords travel there: encrypted, or not beyond this machine, whose server answers on the port of its content.</summary>
    public static string Address(string path)
    {
        var isLocal = Uri.TryCreate($"http://{Config.Host}", UriKind.Absolute, out var host) && host.IsLoopback;
        return isLocal && Uri.TryCreate(AssetURI.CdnHost, UriKind.Absolute, out var content) && content.IsLoopback
            ? $"{content.GetLeftPart(UriPartial.Authority)}{path}"
            : $"https://{Config.Host}{path}";
    }

    public static string Sign(string text) => MD5.GetMd5String(text + BuildSettings.Current.AccountSalt);
}
