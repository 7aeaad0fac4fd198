using System.Security.Cryptography;
using System.Text;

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

    /// <summary>What is signed.</summary>
    public static byte[] Digest(SignedFile file, byte[] data)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes($"{file.Name} {file.Version}\n"));
        hash.AppendData(data);
        return hash.GetHashAndReset();
    }

    /// <summary>Whether a later version was taken before. An earlier one may have been replaced for a good reason.</summary>
    /// <param name="kind">Versions of one kind are compared.</param>
    public static bool IsOutdated(string kind, int version)
    {
        if (!IsRequired || version >= Services.Preferences.GetInt(Newest(kind)))
            return false;
        Log.Error($"The server offers version {version} of \"{kind}\", and a later one is here already");
        return true;
    }

    /// <summary>Whether this very version is here already. Another one who signs may have given the same number to something else.</summary>
    /// <param name="kind">Also the preference under which its version is kept.</param>
    public static bool IsHere(string kind, int version) => Services.Preferences.GetInt(kind) == version && (!IsRequired || Services.Preferences.Has(Newest(kind)));

    public static void Take(string kind, int version) => Services.Preferences.Set(Newest(kind), version);

    /// <summary>Whoever signs with another key counts anew.</summary>
    static string Newest(string kind) => $"{kind} {MD5.GetMd5String(BuildSettings.Current.PublicKey)}";

    /// <summary>Whether a kept file is still what was signed; its signature is kept beside it.</summary>
    public static bool IsIntact(string path, SignedFile file, byte[] data) =>
        !IsRequired || (File.Exists(path + Ending) && IsTrusted(path, file, data, File.ReadAllBytes(path + Ending)));

    public static bool IsTrusted(string address, int version, byte[] data, byte[]? signature) => IsTrusted(address, SignedFile.At(address, version), data, signature);

    static bool IsTrusted(string address, SignedFile file, byte[] data, byte[]? signature)
    {
        if (!IsRequired)
            return address.StartsWith("https://", StringComparison.Ordinal);
        if (signature is null)
            return false;
        try
        {
            using var key = ECDsa.Create();
            key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(BuildSettings.Current.PublicKey), out _);
            return key.VerifyHash(Digest(file, data), signature);
        }
        catch (Exception exception) when (exception is CryptographicException or FormatException)
        {
            Log.Error($"The signature of {address.Split('?')[0]} can't be checked: {exception.Message}");
            return false;
        }
    }
}
