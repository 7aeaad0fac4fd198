namespace Sixfold.LocalServer.Features;

/// <summary>What happens on the arena's ladder while nobody looks.</summary>
static class ArenaEvenings
{
    /// <summary>Challengers come from so many places behind.</summary>
    const int Hunters = 3;

    /// <summary>Who stays away longer is left alone.</summary>
    const int MostDays = 2;

    [At(Arena.PaidAt)]
    static void Pay(World world)
    {
        foreach (var player in world.Players)
            if (Ladder.RankOf(world, player.Id) is > 0 and var rank)
                Mailbox.Post(player, new Letter
                {
                    Kind = Letter.FromTown,
                    Sender = "竞技场",
                    Title = "今日排名",
                    Text = $"收台时，你排在第{rank}名。",
                    Reward = Arena.RewardOf(world, rank),
                });
    }

    /// <summary>People try to take the places of players who are away.</summary>
    [At("13:00 19:00")]
    static void Challenge(World world)
    {
        foreach (var player in world.Players.Where(static player => !player.IsOnline && Absence.DaysOf(player) < MostDays).ToList())
            if (Ladder.RankOf(world, player.Id) is > 0 and var rank)
                Challenge(world, player, rank);
    }

    static void Challenge(World world, Player player, int rank)
    {
        var hunters = Ladder.Between(world, rank + 1, rank + Hunters).Where(static citizen => citizen.Person is not null).ToList();
        if (hunters.Count == 0)
            return;
        var hunter = world.Pick(hunters);
        var fight = Fight.Play(world, Sides.Rival(world, hunter), Sides.Rival(player));
        if (fight.IsWon)
            Ladder.Take(world, hunter.Id, player.Id);
        Report(world, player, hunter, fight);
    }

    /// <summary>Tells a player who has fought for his rank, and how it went.</summary>
    public static void Report(World world, Player player, Citizen hunter, Fight fight)
    {
        Replays.Keep(world, fight.Record, "arena", 60);
        var (rank, came) = (Ladder.RankOf(world, player.Id), player.IsOnline ? "上台挑战" : "趁你不在上台挑战");
        Mailbox.Post(player, new Letter
        {
            Kind = Letter.Report,
            State = MailInfoValue.Arena,
            From = hunter.Id,
            Sender = hunter.Name,
            Title = fight.IsWon ? "名次被抢" : "守擂成功",
            Text = fight.IsWon ? $"{hunter.Name}{came}，赢了。你现在排在第{rank}名。" : $"{hunter.Name}{came}，没站稳就下去了。你还是第{rank}名。",
            Battle = fight.Record.battleInfo!.battle_key,
        });
    }
}
