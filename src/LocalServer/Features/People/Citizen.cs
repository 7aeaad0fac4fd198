namespace Sixfold.LocalServer.Features;

/// <summary>What everybody may see of somebody, whether a player or one of the people in town.</summary>
public sealed record Citizen(int Id, string Name, int Hero, int Level, int Vip, bool IsAround)
{
    /// <summary>Its name; empty without one.</summary>
    public string Guild => Player is { } player ? player.User.family_name ?? "" : Guilds.Of(World!, Id)?.Name ?? "";

    /// <summary>What the guild has conquered.</summary>
    public string Badge => Player is { } player ? player.User.huid ?? "" : Guilds.Of(World!, Id)?.Badge ?? "";

    /// <summary>What the last race for ranks has earned him; mostly none.</summary>
    public string Title => Player is { } player ? player.User.cname : RankRace.TitleOf(World!, Id);

    /// <summary>The number of the one on which he plays.</summary>
    public int Server => Strangers.ServerOf(Player?.World ?? World!, Id);

    /// <summary>None for a player.</summary>
    public Person? Person { get; private init; }

    /// <summary>None for one of the people in town.</summary>
    public Player? Player { get; private init; }

    /// <summary>What the person owns.</summary>
    public Estate Estate => Player is { } player ? new Estate(player.User, player.Things) : Estate.Of(Person!, World!.Tables);

    /// <summary>Battle power, by the same sum for everybody.</summary>
    public long Power => Player?.User.battle_num ?? Estate.Power;

    World? World { get; init; }

    /// <summary>The name within a sentence, the guild before it.</summary>
    public string InWords => Word(Guild, Name);

    /// <summary>What a touch on the name shows; every line in the chat carries one.</summary>
    public object Card => new { playerId = Id, heroId = Hero, headId = Hero, level = Level, power = Power };

    /// <summary>Names are sentences sometimes, so they stand out from the words around them.</summary>
    public static string Word(string guild, string name) => $"[ffdf9a]{(guild.Length > 0 ? $"【{guild}】" : "")}{name}[-]";

    public static Citizen Of(Player player)
    {
        var user = player.User;
        return new Citizen(player.Id, user.nickname, user.hero_id, user.level, user.vip_lv, player.IsOnline)
        {
            Player = player,
        };
    }

    public static Citizen Of(Person person, World world) =>
        new(person.Id, person.Name, person.Hero, person.Level, person.Vip, person.IsAround(world.Clock.GetLocalNow()))
        {
            Person = person,
            World = world,
        };
}
