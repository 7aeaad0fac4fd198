namespace Sixfold.LocalServer.Features;

/// <summary>What the player's record says of the siege: the city shows a button while his guild can sign up, and another one during the banquet.</summary>
static class SiegeFlags
{
    [AtEntry]
    [EverySecond]
    public static void Show(Player player)
    {
        var (world, user) = (player.World, player.User);
        var isIn = player.HasReached(ModuleName.GroupWar) && user.family_id != 0;
        // It lies ahead when this machine's clock was ahead once.
        if (isIn && world.Part<Siege.State>() is var state && (state.Since == 0 || state.Since > world.Now))
            state.Since = world.Now;
        var canSign = isIn && Siege.IsBeforeFixing(world, 1) && !Siege.Now(world).Signed.Contains(user.family_id);
        var canFeast = isIn && SiegeBanquet.IsOpen(world) && SiegeBanquet.StatusOf(player) == SiegeBanquet.Open;
        (user.fsiege, user.fsign, user.clb) = (isIn ? 1 : 0, canSign ? 1 : 0, canFeast ? 1 : 0);
        // A dot for those who can do something about it.
        var waiting = canFeast || (canSign && Guilds.Of(world, player.Id)?.Find(player.Id)?.IsInCharge == true) ? 1 : 0;
        if (user.GetMark(Marks.GroupWar) != waiting)
            player.Mark(Marks.GroupWar, waiting, ModuleName.GroupWar);
    }
}
