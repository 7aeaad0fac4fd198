namespace Sixfold.LocalServer.Features;

/// <summary>Two cards for gold that pay some gold each day: one gives back a tenth more within thirty days, the other goes on for life. A day that nobody claimed is paid with the next one.</summary>
[Needs(ModuleName.MonthCard)]
static class MonthCards
{
    const int Event = 18;
    const int ForLife = int.MaxValue;

    static readonly Kind[] kinds = [new(3000, 110, 60, 30), new(8000, 120, 300, ForLife)];

    /// <param name="Paid">Gold to be recharged before it can be bought.</param>
    sealed record Kind(int Price, int Daily, int Paid, int Days)
    {
        /// <summary>Days that have begun and were not paid.</summary>
        public int Due(Card card, World world) => card.IsOwned ? Math.Min(card.Passed(world), Days) - card.Paid : 0;

        /// <summary>Today included; none once only days that were forgotten are left to claim.</summary>
        public int Left(Card card, World world) => card.IsOwned ? Math.Clamp(Days + 1 - card.Passed(world), 0, Days) : 0;
    }

    public sealed class State
    {
        public Card[] Cards = [new(), new()];
    }

    public sealed class Card
    {
        public const int None = -1;

        public DateOnly Begin;

        /// <summary>Days that were paid, or <see cref="None"/> without a card.</summary>
        public int Paid = None;

        [System.Text.Json.Serialization.JsonIgnore]
        public bool IsOwned => Paid != None;

        /// <summary>Days that have begun, today included.</summary>
        public int Passed(World world) => Math.Max(world.Today.DayNumber - Begin.DayNumber + 1, 0);
    }

    public static bool HasLargeOne(Player player) => player.Part<State>().Cards[1].IsOwned;

    [Answers(25, 12)]
    static object Show(Player player)
    {
        var (world, cards) = (player.World, player.Part<State>().Cards);
        int Status(int type) => cards[type].IsOwned ? 1 : 0;
        int Taken(int type) => kinds[type].Due(cards[type], world) > 0 ? 1 : 2;
        var (small, large, paid) = (kinds[0], kinds[1], player.User.vip_point);
        return new
        {
            buy_status = Status(0), left_day = small.Left(cards[0], world), is_get = Taken(0), reward = Gold(small.Daily), max_day = small.Days, have_pay = paid, need_gold = small.Paid, gold = small.Price,
            luxury = new
            {
                lux_buy_status = Status(1), lux_is_get = Taken(1), lux_reward = Gold(large.Daily), lux_have_pay = paid, lux_need_gold = large.Paid, lux_gold = large.Price,
            },
        };
    }

    [Answers(25, 13)]
    public static object Claim(Player player, int type)
    {
        var (card, kind) = (CardOf(player, type), kinds[type]);
        var due = kind.Due(card, player.World);
        if (due < 1)
            throw new Refusal(card.IsOwned ? "今天已经领过了" : "您还没有这张月卡");
        card.Paid = card.Paid + due < kind.Days ? card.Paid + due : Card.None;
        var gold = kind.Daily * due;
        player.Add(MajorType.Gold, gold);
        return new { reward = Gold(gold) };
    }

    [Answers(25, 14)]
    static void Buy(Player player, int type)
    {
        var (card, kind) = (CardOf(player, type), kinds[type]);
        if (card.IsOwned)
            throw new Refusal("这张月卡还没有用完");
        if (player.User.vip_point < kind.Paid)
            throw new Refusal("充值条件未达成");
        player.Pay(MajorType.Gold, kind.Price);
        (card.Begin, card.Paid) = (player.World.Today, 0);
    }

    [Unclaimed(Event)]
    static IEnumerable<string> Waiting(Player player, EventRun run) =>
        player.Part<State>().Cards.Select((card, type) => kinds[type].Due(card, player.World) * kinds[type].Daily).Where(static gold => gold > 0).Select(static gold => $"9,{MajorType.Gold},{gold}");

    static Card CardOf(Player player, int type) => type is 0 or 1 ? player.Part<State>().Cards[type] : throw new Refusal("没有这种月卡");

    static ResourceValue[] Gold(int count) => [ResourceValue.Gold(count)];
}
