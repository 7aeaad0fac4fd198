using System.Text.Json;

namespace Sixfold;

/// <summary>
/// What a build shares with those who make its content: passwords, and the key that content must be signed with.
/// The content builder makes the file; it is never part of the sources.
/// </summary>
public sealed record BuildSettings
{
    const string Variable = "SIXFOLD_BUILD_SETTINGS";

    static BuildSettings? current;

    /// <summary>From the file that the environment names, else from build.json beside the program.</summary>
    public static BuildSettings Current
    {
        get => current ??= Load(Environment.GetEnvironmentVariable(Variable) ?? Path.Combine(AppContext.BaseDirectory, "build.json"));
        set => current = value;
    }

    /// <summary>Of the package with tables and scripts.</summary>
    public required string PackagePassword { get; init; }

    /// <summary>First block of that package's cipher; 16 characters.</summary>
    public required string PackageVector { get; init; }

    /// <summary>Of the archive with the first resources.</summary>
    public required string ArchivePassword { get; init; }

    /// <summary>Fills a short archive password up to the length of a key.</summary>
    public char ArchiveFill { get; init; } = '0';

    /// <summary>Content must carry a signature that this key confirms. Empty only for servers that sign nothing; then https is required.</summary>
    public required string PublicKey { get; init; }

    /// <summary>Addresses of the content servers that a client asks before its channel file names others.</summary>
    public string ReleaseContent { get; init; } = "";

    public string TestContent { get; init; } = "";

    /// <summary>Signs requests to the account service, which knows it too; 17 characters.</summary>
    public string AccountSalt { get; init; } = "";

    /// <summary>Signs the simulated payments of test builds; 29 characters.</summary>
    public string PayTestKey { get; init; } = "";

    /// <summary>Signs what the account service is told about devices; 25 characters.</summary>
    public string PhoneDataSalt { get; init; } = "";

    /// <summary>Address of the service that counts one publisher's installations.</summary>
    public string Activation { get; init; } = "";

    /// <summary>Signs what it is told; 28 characters.</summary>
    public string ActivationKey { get; init; } = "";

    /// <summary>Signs requests to the partner's accounts; 14 characters.</summary>
    public string PartnerKey { get; init; } = "";

    /// <summary>Address of the partner's accounts.</summary>
    public string PartnerAccounts { get; init; } = "";

    /// <summary>Where players of the older game find this one.</summary>
    public string Successor { get; init; } = "";

    /// <summary>Stands in for the password of accounts that have none; six digits.</summary>
    public string NoPassword { get; init; } = "";

    /// <summary>Channel defines of the editions whose login screen has another look.</summary>
    public string[] OtherLoginLook { get; init; } = [];

    /// <summary>What the channel is told when the player has reached the city; empty tells nothing.</summary>
    public string CityReport { get; init; } = "";

    /// <summary>Whether the channel is told of each VIP level.</summary>
    public bool ReportsVipLevel { get; init; }

    public static BuildSettings Load(string path) =>
        JsonSerializer.Deserialize<BuildSettings>(File.ReadAllBytes(path)) ?? throw new InvalidDataException($"{path} holds no build settings");

    public void Save(string path) => File.WriteAllText(path, JsonSerializer.Serialize(this));
}
