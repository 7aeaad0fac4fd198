namespace Sixfold.LocalServer.Features;

/// <summary>The fight on the road that a player has set out for. Waves come one by one, each a request of its own.</summary>
public sealed class Run
{
    const double EarlierWaves = 0.8;

    public int Stage;
    public int Difficulty;
    public int WavesWon;

    /// <summary>The next wave; whoever loses has to begin anew.</summary>
    /// <param name="request">Names each hero's place as a1 to a6.</param>
    /// <param name="armies">The waves, with commas.</param>
    /// <param name="power">Of the last wave, which is the one that screens warn of.</param>
    /// <param name="leader">Level of whoever leads the last wave; 0 for nobody.</param>
    /// <returns>The fight, and whether it has decided the stage for the player.</returns>
    internal static (Fight Fight, bool IsDone) Go(Player player, Run? run, int stage, int difficulty, int wave, ASObject request, string armies, long power, int leader = 0)
    {
        var waves = armies.Split(',');
        if (run is null || run.Stage != stage || run.Difficulty != difficulty || wave != run.WavesWon + 1 || wave > waves.Length)
            throw new Refusal("请重新出征");
        var world = player.World;
        var side = Sides.Of(player, Arrangement(request));
        var isLast = wave == waves.Length;
        var foes = Sides.Of(world, world.Tables.Get<XmlArmy>(waves[wave - 1]), (long)(power * (isLast ? 1 : EarlierWaves)), side.Fighters.Count);
        var fight = Fight.Play(world, side, isLast && leader > 0 ? Sides.Led(world, foes, leader) : foes);
        run.WavesWon = fight.IsWon ? wave : waves.Length;
        return (fight, isLast && fight.IsWon);
    }

    /// <summary>Each hero's place as requests name it: a1 to a6.</summary>
    internal static int[] Arrangement(ASObject request) => [.. Enumerable.Range(1, 6).Select(place => request.Int($"a{place}"))];

    /// <summary>The line-up, as the client shows it before the first wave.</summary>
    internal static object Line(Player player) => new
    {
        herolist = Sides.Of(player).Fighters.Select(fighter => fighter.Card)
            .Select(card => new { card.hero_id, card.pos, card.name, card.body_img, card.quality, card.race_type, card.hero_relive, card.awakenLv, card.if_god }),
    };
}
