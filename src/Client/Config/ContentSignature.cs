using System.Security.Cryptography;

namespace Sixfold;

/// <summary>Content with scripts in it must come from whoever makes this build's content, whatever server it lay on.</summary>
public static class ContentSignature
{
    /// <summary>Stands beside the signed file.</summary>
    public const string Ending = ".sig";

    /// <summary>Where the signature of a file lies; a query stays behind the name.</summary>
    public static string AddressOf(string address) => address.IndexOf('?') is >= 0 and var query ? address.Insert(query, Ending) : address + Ending;

    /// <summary>A build without a key says that its servers sign nothing; then only https is trusted.</summary>
    public static bool IsRequired => BuildSettings.Current.PublicKey.Length > 0;

    /// <summary>Whether a kept file is still what was signed; its signature is kept beside it.</summary>
    public static bool IsIntact(string path, byte[] data) => !IsRequired || (File.Exists(path + Ending) && IsTrusted(path, data, File.ReadAllBytes(path + Ending)));

    public static bool IsTrusted(string address, byte[] data, byte[]? signature)
    {
        if (!IsRequired)
            return address.StartsWith("https://", StringComparison.Ordinal);
        if (signature is null)
            return false;
        try
        {
            using var key = ECDsa.Create();
            key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(BuildSettings.Current.PublicKey), out _);
            return key.VerifyData(data, signature, HashAlgorithmName.SHA256);
        }
        catch (Exception exception) when (exception is CryptographicException or FormatException)
        {
            Log.Error($"The signature of {address.Split('?')[0]} can't be checked: {exception.Message}");
            return false;
        }
    }
}
