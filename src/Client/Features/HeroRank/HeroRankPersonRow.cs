/*
 * Reads the hero text into heads for the inherited Show, then writes the worth into its own label.
 */
namespace Sixfold;

/// <summary>Somebody in one of the races.</summary>
public abstract class HeroRankPersonRow<T> : ArenaRow<T>
{
    [Child("Worth")] Label mWorth;

    protected void Show(string name, string guild, string rank, long power, string heroes, string worth, bool isOwn = false)
    {
        Show(name, guild, rank, power, HeroHeads.Read(heroes), isOwn);
        mWorth.Text = worth;
    }
}
