namespace Sixfold.LocalServer.Features;

/// <summary>How hard somebody hits a boss whom many wear down together. Who has come half as far strikes half as hard, not a thousandth.</summary>
static class BossBlow
{
    /// <summary>A blow of a usual line-up, for each of its levels.</summary>
    const double Weight = 10_000;

    /// <summary>How much the blows of a fight do, for each point of strength in it.</summary>
    const double DamageOfStrength = 5;

    public static double Usual(World world, Citizen citizen) => Of(world, citizen, citizen.Power);

    /// <summary>By which bosses are measured.</summary>
    public static double AtItsBest(World world, Citizen citizen) => Of(world, citizen, Power.AtItsBest(citizen));

    static double Of(World world, Citizen citizen, long power) => Weight * citizen.Level * power / world.Tables.Curve("power", citizen.Level);

    /// <summary>What people do while nobody looks on.</summary>
    public static long Damage(World world, double usual) => Math.Max((long)(usual * (0.85 + (world.Random.NextDouble() * 0.3))), 1);

    /// <summary>The fight that players see. What it did stands in its record.</summary>
    /// <param name="courage">In percent more.</param>
    public static BattleFightValue Fight(World world, Citizen by, int courage, int hero, long health)
    {
        var strength = Math.Max((long)(Usual(world, by) * (100 + courage) / 100 / DamageOfStrength), 1);
        var record = Features.Fight.Shake(world, Sides.Of(world, by, strength), Sides.OfIdol(world, hero, world.Tables.Get<XmlHero>(hero).name, strength, health)).Record;
        record.kill_hp = Math.Max(record.kill_hp, 1);
        return record;
    }
}
