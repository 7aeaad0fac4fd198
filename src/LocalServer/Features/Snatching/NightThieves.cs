namespace Sixfold.LocalServer.Features;

/// <summary>Whoever is away without a truce may lose a spare piece at night, never more than one.</summary>
static class NightThieves
{
    const int Neighbours = 8;

    /// <summary>Who stays away longer is left alone.</summary>
    const int MostNights = 3;

    [At("3:00")]
    static void Come(World world)
    {
        foreach (var player in world.Players.Where(static player => !player.IsOnline && Absence.DaysOf(player) < MostNights).ToList())
            if (Snatching.SpareOf(player) is { } spare)
                Come(world, player, spare);
    }

    static void Come(World world, Player player, TreasureFragmentValue spare)
    {
        var thieves = world.People.OrderBy(person => Math.Abs(person.Level - player.User.level)).Take(Neighbours).ToList();
        var thief = Citizen.Of(world.Pick(thieves), world);
        var fight = Fight.Play(world, Sides.Rival(world, thief), Sides.Rival(player));
        var name = world.Tables.Get<XmlItemTreasureFragment>(spare.item_id).name;
        if (fight.IsWon)
            player.Use(spare);
        Report(player, thief.Name, fight, fight.IsWon ? "夜里来客" : "夜里无事", fight.IsWon ? $"{thief.Name}趁夜翻墙，拿走了一片多余的{name}。" : $"{thief.Name}想来拿{name}，被您的人赶了出去。");
    }

    /// <summary>A letter with the fight to see.</summary>
    public static void Report(Player player, string thief, Fight fight, string title, string text)
    {
        Replays.Keep(player.World, fight.Record, "thieves", 60);
        Mailbox.Post(player, new Letter { Kind = Letter.Report, State = MailInfoValue.Snatching, Sender = thief, Title = title, Text = text, Battle = fight.Record.battleInfo!.battle_key });
    }
}
