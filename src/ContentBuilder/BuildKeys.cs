using System.Security.Cryptography;

namespace Sixfold.ContentBuilder;

/// <summary>
/// The secrets that this folder's content and its client share, made once and kept in the build folder:
/// passwords, and the key pair with which lists and packages are signed.
/// </summary>
public sealed class BuildKeys
{
    readonly ECDsa signer = ECDsa.Create(ECCurve.NamedCurves.nistP256);

    /// <param name="isNew">Versions begin anew: clients, who take no earlier one, count them for each key.</param>
    public BuildKeys(string folder, bool isNew)
    {
        var keyFile = Path.Combine(folder, "signing.key");
        var settingsFile = Path.Combine(folder, "build.json");
        if (!isNew && File.Exists(keyFile) && File.Exists(settingsFile))
        {
            signer.ImportPkcs8PrivateKey(File.ReadAllBytes(keyFile), out _);
            var known = BuildSettings.Load(settingsFile);
            Settings = Complete(known);
            if (Settings != known)
                Settings.Save(settingsFile);
            return;
        }

        Settings = Complete(new BuildSettings
        {
            PackagePassword = Random(12),
            PackageVector = Random(16),
            ArchivePassword = Random(12),
            ArchiveFill = Random(1)[0],
            PublicKey = Convert.ToBase64String(signer.ExportSubjectPublicKeyInfo()),
            ReleaseContent = LocalContent,
            TestContent = LocalContent,
        });
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(keyFile, signer.ExportPkcs8PrivateKey());
        if (!OperatingSystem.IsWindows())
            File.SetUnixFileMode(keyFile, UnixFileMode.UserRead | UnixFileMode.UserWrite);
        Settings.Save(settingsFile);
    }

    /// <summary>A folder from before a secret existed gets it now.</summary>
    static BuildSettings Complete(BuildSettings settings) => settings with
    {
        AccountSalt = Or(settings.AccountSalt, static () => Random(17)),
        PayTestKey = Or(settings.PayTestKey, static () => Random(29)),
        PartnerKey = Or(settings.PartnerKey, static () => Random(14)),
        NoPassword = Or(settings.NoPassword, static () => RandomNumberGenerator.GetString("0123456789", 6)),
    };

    static string Or(string known, Func<string> make) => known.Length > 0 ? known : make();

    /// <summary>The local server's address is known only when it has started; whoever starts the client puts it there.</summary>
    public const string LocalContent = "http://127.0.0.1";

    public BuildSettings Settings { get; }

    /// <summary>What lies in a file's ".sig" beside it.</summary>
    public byte[] Sign(SignedFile file, byte[] data) => signer.SignHash(ContentSignature.Digest(file, data));

    static string Random(int length) => RandomNumberGenerator.GetString("abcdefghijklmnopqrstuvwxyz0123456789", length);
}
