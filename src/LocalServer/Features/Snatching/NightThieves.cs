namespace Sixfold.LocalServer.Features;

/// <summary>Whoever is away without a truce may lose a spare piece at night, never more than one.</summary>
static class NightThieves
{
    const int Neighbours = 8;

    [At("3:00")]
    static void Come(World world)
    {
        foreach (var player in world.Players.Where(player => !player.IsOnline && player.HasReached(ModuleName.SnatchTreasure) && Snatching.Truce(player) == 0).ToList())
            if (player.Things.TreasureFragments.Find(static piece => piece.num > 1) is { } spare)
                Come(world, player, spare);
    }

    static void Come(World world, Player player, TreasureFragmentValue spare)
    {
        var thieves = world.People.OrderBy(person => Math.Abs(person.Level - player.User.level)).Take(Neighbours).ToList();
        var thief = Citizen.Of(thieves[world.Random.Next(thieves.Count)], world);
        var fight = Fight.Play(world, Sides.Rival(world, thief), Sides.Rival(player));
        Replays.Keep(world, fight.Record, "thieves", 60);
        var name = world.Tables.Get<XmlItemTreasureFragment>(spare.item_id).name;
        if (fight.IsWon)
            player.Use(spare);
        Mailbox.Post(player, new Letter
        {
            Kind = Letter.Report, State = MailInfoValue.Snatching, Sender = thief.Name, Title = fight.IsWon ? "夜里来客" : "夜里无事", Battle = fight.Record.battleInfo!.battle_key,
            Text = fight.IsWon ? $"{thief.Name}趁夜翻墙，拿走了一片多余的{name}。" : $"{thief.Name}想来拿{name}，被您的人赶了出去。",
        });
    }
}
