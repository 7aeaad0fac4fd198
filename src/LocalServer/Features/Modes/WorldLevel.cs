namespace Sixfold.LocalServer.Features;

/// <summary>The level of the fifty best in town. Whoever is far below it learns more while his line-up goes on by itself.</summary>
static class WorldLevel
{
    const int Counted = 50;

    /// <summary>How many times as much experience the idle road brings.</summary>
    public static double Learning(Player player) => 1 + (Stages(player.World).LastOrDefault(stage => LevelOf(player.World) - player.User.level >= stage.level)?.add ?? 0) / 100.0;

    static int LevelOf(World world) => (int)world.People.Select(static person => person.Level).Concat(world.Players.Select(static player => player.User.level)).OrderDescending().Take(Counted).Average();

    static IEnumerable<XmlWorldLevel> Stages(World world) => world.Tables.All<XmlWorldLevel>().OrderBy(static stage => stage.level);

    [Answers(24, 65)]
    static object Show(Player player) => new
    {
        listvo = new { wlv = LevelOf(player.World), ulv = player.User.level, listvo = Stages(player.World).Select(static stage => new { dlv = stage.level, stage.add }) },
    };
}
