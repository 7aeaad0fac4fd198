using System.Globalization;

namespace Sixfold;

/// <summary>Those who stand with somebody, as a row of small heads.</summary>
public sealed class HeroHeads : Component
{
    /// <summary>Numbers of heroes with commas between them, as servers send them.</summary>
    public static List<int> Read(string heroes) => [.. heroes.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(static hero => int.Parse(hero, CultureInfo.InvariantCulture))];

    /// <param name="heroes">The first one is he himself, who is shown elsewhere.</param>
    public void Show(IReadOnlyList<int> heroes)
    {
        foreach (var (index, place) in Object.Children.Index())
        {
            place.Active = index + 1 < heroes.Count;
            if (place.Active)
                place.Get<HeroHead>()!.Show(heroes[index + 1]);
        }
    }
}
