namespace Sixfold.LocalServer.Features;

/// <summary>How far a player is with what tables name as a goal: a deed, or what can be seen on him.</summary>
static class Progress
{
    static readonly Dictionary<string, Func<Player, long>> seen = new()
    {
        ["level"] = static player => player.User.level,
        // What was reached stays so when he changes his line-up before he claims it.
        ["power"] = Power.AtItsBest,
        ["stars"] = static player => Chapters.StarsOf(player),
        ["stages"] = static player => Road.StagesOf(player),
        ["floor"] = static player => Tower.HighestOf(player),
        ["friends"] = static player => Friends.Of(player).Friends.Count,
        ["heroes"] = static player => Catalogue.HeroesOf(player.Things, player.World.Tables),
    };

    public static long Of(Player player, string goal) => seen.TryGetValue(goal, out var read) ? read(player) : Deeds.Ever(player, goal);

    public static bool IsDeed(string goal) => !seen.ContainsKey(goal);

    /// <summary>Deeds count on these days only.</summary>
    public static long Since(Player player, string goal, DateOnly first, DateOnly last) => seen.TryGetValue(goal, out var read) ? read(player) : Deeds.Since(player, goal, first, last);
}
