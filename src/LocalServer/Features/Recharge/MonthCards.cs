namespace Sixfold.LocalServer.Features;

/// <summary>Two cards for gold that give back a tenth more, a little each day. A day that nobody claimed is paid with the next one.</summary>
[Needs(ModuleName.MonthCard)]
static class MonthCards
{
    const int Event = 18;
    const int Days = 30;

    static readonly Kind[] kinds = [new(3000, 110, 60), new(8000, 290, 300)];

    /// <param name="Paid">Gold to be recharged before it can be bought.</param>
    sealed record Kind(int Price, int Daily, int Paid);

    public sealed class State
    {
        public Card[] Cards = [new(), new()];
    }

    public sealed class Card
    {
        public DateOnly Begin;

        /// <summary>Days that were paid; all of them when there is no card.</summary>
        public int Paid = Days;

        [System.Text.Json.Serialization.JsonIgnore]
        public bool IsOwned => Paid < Days;

        /// <summary>Days that have begun, today included.</summary>
        public int Passed(World world) => Math.Clamp(world.Today.DayNumber - Begin.DayNumber + 1, 0, Days);

        /// <summary>Today included; none once only days that were forgotten are left to claim.</summary>
        public int Left(World world) => Math.Clamp(Begin.AddDays(Days).DayNumber - world.Today.DayNumber, 0, Days);

        public int Due(World world) => IsOwned ? Passed(world) - Paid : 0;
    }

    public static bool HasLargeOne(Player player) => player.Part<State>().Cards[1].IsOwned;

    [Answers(25, 12)]
    static object Show(Player player)
    {
        var (world, cards) = (player.World, player.Part<State>().Cards);
        int Status(int type) => cards[type].IsOwned ? 1 : 0;
        int Left(int type) => cards[type].IsOwned ? cards[type].Left(world) : 0;
        int Taken(int type) => cards[type].Due(world) > 0 ? 1 : 2;
        var (small, large, paid) = (kinds[0], kinds[1], player.User.vip_point);
        return new
        {
            buy_status = Status(0), left_day = Left(0), is_get = Taken(0), reward = Gold(small.Daily), max_day = Days, have_pay = paid, need_gold = small.Paid, gold = small.Price,
            luxury = new
            {
                lux_buy_status = Status(1), lux_left_day = Left(1), lux_is_get = Taken(1), lux_reward = Gold(large.Daily), lux_max_day = Days, lux_have_pay = paid,
                lux_need_gold = large.Paid, lux_gold = large.Price,
            },
        };
    }

    [Answers(25, 13)]
    public static object Claim(Player player, int type)
    {
        var card = CardOf(player, type);
        var due = card.Due(player.World);
        if (due < 1)
            throw new Refusal(card.IsOwned ? "今天已经领过了" : "您还没有这张月卡");
        card.Paid += due;
        var gold = kinds[type].Daily * due;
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
        player.Part<State>().Cards.Select((card, type) => card.Due(player.World) * kinds[type].Daily).Where(static gold => gold > 0).Select(static gold => $"9,{MajorType.Gold},{gold}");

    static Card CardOf(Player player, int type) => type is 0 or 1 ? player.Part<State>().Cards[type] : throw new Refusal("没有这种月卡");

    static ResourceValue[] Gold(int count) => [ResourceValue.Gold(count)];
}
