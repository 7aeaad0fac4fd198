namespace Sixfold;

/// <summary>Proposes nicknames: an epithet and a name, both by chance. Whether a name is free is for the server to say.</summary>
public static partial class RandomName
{
    public static string GetMaleName() => Pick(FAMILY_NAME) + Pick(MALE_NAME);

    public static string GetFemaleName() => Pick(FAMILY_NAME) + Pick(FEMALE_NAME);

    static string Pick(string[] names) => names[Services.Random.Next(names.Length)];
}
