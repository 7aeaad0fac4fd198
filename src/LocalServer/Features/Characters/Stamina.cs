namespace Sixfold.LocalServer.Features;

/// <summary>The two staminas come back with time, up to their caps, whether the player is there or not.</summary>
static class Stamina
{
    const int OrderSeconds = 300;
    const int EnduraceSeconds = 900;

    /// <summary>Since when the next point of each has been growing; 0 while there is nothing to grow.</summary>
    public sealed class State
    {
        public int Orders;
        public int Endurace;
    }

    [EverySecond]
    static void Grow(Player player)
    {
        var user = player.User;
        var (orders, endurace) = (user.orders, user.endurace);
        Refresh(player);
        Tell(player, nameof(UserValue.orders), user.orders - orders);
        Tell(player, nameof(UserValue.endurace), user.endurace - endurace);
    }

    /// <summary>The client adds these itself and begins to count down anew.</summary>
    static void Tell(Player player, string field, int points)
    {
        if (points == 0)
            return;
        player.Knows(field);
        player.Push(100, 112, new { list = new[] { new UserChangeValue { type = field, value = points.ToString() } } });
    }

    /// <summary>Brings points and countdowns up to now.</summary>
    [AtEntry]
    public static void Refresh(Player player)
    {
        var user = player.User;
        var state = player.Part<State>();
        (user.orders, state.Orders, user.order_left_time, user.order_full_time) =
            Grow(user.orders, user.orders_max, state.Orders, player.World.Now, OrderSeconds);
        (user.endurace, state.Endurace, user.endu_left_time, user.endu_full_time) =
            Grow(user.endurace, user.endu_max, state.Endurace, player.World.Now, EnduraceSeconds);
    }

    /// <summary>Points that come back one by one.</summary>
    /// <param name="since">When the next one began to grow; 0 while there is nothing to grow.</param>
    public static (int Points, int Since, int Next, int Full) Grow(int points, int most, int since, int now, int seconds)
    {
        if (points >= most)
            return (points, 0, 0, 0);
        if (since == 0 || since > now)
            since = now;
        var grown = Math.Min((now - since) / seconds, most - points);
        points += grown;
        since += grown * seconds;
        if (points == most)
            return (points, 0, 0, 0);
        var next = seconds - (now - since);
        return (points, since, next, next + (most - points - 1) * seconds);
    }
}
