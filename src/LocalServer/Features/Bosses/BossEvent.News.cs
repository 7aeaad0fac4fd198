/*
 * Sets up the two bosses and turns what befalls a round into pushes, marks, rewards and wishes.
 * Striking calls TellHit and TellAutomatic, and the end of a round calls Reward for the players
 * who did damage. Both bosses run the same code; IsGuardian picks the message and the kind of
 * reward.
 */
namespace Sixfold.LocalServer.Features;

// The two bosses, and what players hear of them unasked.
sealed partial class BossEvent
{
    const int WishesEach = 3;

    /// <summary>The guardian of the river, and the one who is locked up in the well.</summary>
    public static readonly BossEvent Guardian = new(17, "12:00 21:00", 19007);
    public static readonly BossEvent Fallen = new(18, "20:00", 19008);

    bool IsGuardian => this == Guardian;

    [AtEntry]
    static void Begin(Player player)
    {
        // IsHere knows a round only as far as it was lived through, so without this a boss that
        // has fallen meanwhile would still be marked.
        if (Guardian.IsTime(player.World))
            Guardian.Live(player.World);
        Mark(player);
    }

    [EverySecond]
    static void Mark(Player player) => player.Mark(Marks.TownBoss, Guardian.IsHere(player.World) ? 1 : 0, "BossBattle");

    void TellHit(Player watcher, long health, string by, long damage)
    {
        if (IsGuardian)
            watcher.Push(130, 2, new { hp = $"{health}", nickname = by, kill_hp = $"{damage}" });
        else
            watcher.Push(100, 107, new { hp = $"{health}" });
    }

    void TellAutomatic(Player player, long silver)
    {
        if (IsGuardian)
            player.Push(100, 106, new { silver, prestige = Prestige });
        else
            player.Push(100, 109, new { });
    }

    /// <summary>Who isn't there finds it in the mail.</summary>
    void Reward(Player player, BossRound round, Citizen? killer)
    {
        // The player must have an entry in Damage, or the indexer throws; End picks only such
        // players.
        var (place, hurt) = (round.PlaceOf(player.Id), $"{round.Damage[player.Id]}");
        var kill = killer?.Name ?? "无人";
        if (!IsGuardian)
        {
            Of(player, round).Wishes += WishesEach;
            player.Push(100, 108, new { kill_name = kill, hurt_hp = hurt, order_num = place, wish_proc = Of(player, round).Wishes });
            return;
        }

        // The first row in table order that reaches the place wins: with until 1, 3 and 10, place
        // 2 gets the second.
        var row = player.World.Tables.List("bosses").First(row => row.Name == "place" && place <= row.Number("until"));
        var silver = player.World.Tables.Silver(player.User.level, (double)row.Attribute("strength")!);
        var reward = $"{ResourceType.ResourceBid},{MajorType.Silver},{silver}|{(string)row.Attribute("what")!}";
        if (player.IsOnline)
            player.Push(100, 105, new { kill_name = kill, hurt_hp = hurt, order_num = place, reward = player.Add(reward) });
        else
            Mailbox.Post(player, new Letter { Kind = Letter.FromTown, Sender = "城主府", Title = "龙神之夜", Text = $"您对龙神的伤害排在第{place}名。", Reward = reward });
    }

    public object Wish(Player player, int wish_id)
    {
        // Live may end an overdue round and grant its wishes, so it has to come before the count.
        var hunter = Of(player, Live(player.World));
        if (hunter.Wishes < 1)
            throw new Refusal("许愿次数已用完");
        // Looked up before the wish is taken, so an unknown id costs nothing.
        var wish = player.World.Tables.List("bosses").FirstOrDefault(row => row.Name == "wish" && row.Number("id") == wish_id) ?? throw new Refusal("没有这个愿望");
        hunter.Wishes--;
        var things = ((string)wish.Attribute("what")!).Split(' ');
        return new { rewardvo = player.Add(player.World.Pick(things)) };
    }
}
