using System.Globalization;

namespace Sixfold;

/// <summary>How a hero grows fond of the player: the experience that each level asks for, from the first one on.</summary>
public sealed record AffectionTable(int[] Needs)
{
    const int experienceForGold = 25;
    const int goldOfGift = 20;

    public int Top => Needs.Length;

    /// <summary>None for a hero whom nobody can befriend.</summary>
    public static AffectionTable? Of(int heroId, ITables tables) =>
        tables.Find<XmlHero>(heroId) is { improvement: > 0 } hero && tables.Find<XmlImprovement>(hero.improvement) is { } row
            ? new AffectionTable([.. TableText.Rows(row.spend_exp).Select(static step => step is [_, > 0 and var need, ..] ? (int)need : 1)]) : null;

    /// <summary>0 at the top.</summary>
    public int Need(int level) => Needs.ElementAtOrDefault(level);

    /// <summary>How likely a gift fills the level at once.</summary>
    public double Chance(int level, int experience) => Need(level) is > 0 and var need ? (double)experience / need / (level + 1) : 0;

    public string SayChance(int level, int experience) => (Chance(level, experience) * 100).ToString("0.00", CultureInfo.InvariantCulture) + "%";

    /// <summary>What the rest of the level costs in gold.</summary>
    public int PriceOfRest(int level, int experience) => (Math.Max(0, Need(level) - experience) + experienceForGold - 1) / experienceForGold * goldOfGift;

    /// <summary>All that a hero has learned between two moments.</summary>
    public int Between(int level, int experience, int newLevel, int newExperience) => Needs.Skip(level).Take(newLevel - level).Sum() - experience + newExperience;
}
