/*
 * Answers with the state of the week for one guild: whether it has signed, which rounds are over
 * and what the next countdown runs to. Nearly all of it follows from the number of the day and two
 * flags, isLate and isOver, worked out first.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>How the week stands for the player's guild.</summary>
[Needs(ModuleName.GroupWar)]
static class SiegeWeek
{
    const int Hour = 60 * 60;

    [Answers(40, 1)]
    static object Show(Player player)
    {
        // Whoever has none is refused before the week is worked out.
        var (world, guild, state) = (player.World, Guilds.Own(player), Siege.Now(player.World));
        var (isSigned, isSigning) = (state.Signed.Contains(guild.Id), Siege.IsBeforeFixing(world, 1));
        // From 22:00 on the round of the day counts as over. On day 2 at 21:00 round holds 2 for
        // day 1 and 1 for day 2; at 22:30 both are 2 and showinfo points to day 3.
        var (today, isLate) = (Siege.Today(world), Siege.TimeOfDay(world) >= 22 * Hour);
        // Tested first in showinfo, so that today + 1 there can't go past the palace day.
        var isOver = today > Siege.PalaceDay || (today == Siege.PalaceDay && isLate);
        return new
        {
            listvo = new GroupWarValue
            {
                sign_flag = isSigned ? 2 : isSigning ? 1 : 0,
                passhow = isOver ? 3 : isSigning ? 1 : 2,
                join_num = Siege.Evening(world, today)?.Warriors.Count(warrior => warrior.Own == guild.Id) ?? SiegeMuster.MembersOf(world, guild.Id, world.Now).Count(),
                round = [.. Enumerable.Range(1, Siege.PalaceDay).Select(day => day < today || (day == today && isLate) ? 2 : day == today ? 1 : 0)],
                nlv = Siege.LowestLevel,
                nday = SiegeMuster.DaysOfAbsence,
                showinfo = isOver ? new GroupWarShowinfoValue { sid = Siege.PalaceDay, flag = 2, ctime = world.Next("Mon 0:00") - world.Now }
                    : isSigning && !isSigned ? new GroupWarShowinfoValue { sid = 1, ctime = world.Next("18:00") - world.Now, cfight = 1 }
                    : !isLate && Siege.TimeOfDay(world) >= 20 * Hour ? new GroupWarShowinfoValue { sid = today, flag = 1, ctime = world.Next("22:00") - world.Now, cfight = 1 }
                    : new GroupWarShowinfoValue { sid = isLate ? today + 1 : today, ctime = world.Next("20:00") - world.Now, cfight = 1 },
            },
        };
    }
}
