/*
 * Gives a random surprise when a countdown has run out, up to a daily limit. Both requests get
 * their state through Today, which starts the first countdown, so the first look comes before the
 * first surprise. Each taking starts the next countdown, and a new day resets the count but keeps
 * a countdown that was still open.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>A surprise every two hours, a few times a day.</summary>
static class HeroShow
{
    const int MostADay = 4;
    const int Seconds = 7200;

    const int Waiting = 0;
    const int Ready = 1;
    const int Over = 2;

    static readonly string[] surprises = ["9,99901,8000", "9,99902,15", "9,99903,100", "9,99904,15"];

    public sealed class State : DailyState
    {
        public int Taken;

        /// <summary>0 before anybody has looked.</summary>
        public int Next;

        /// <summary>What was waiting at midnight, or was promised, still is.</summary>
        protected override void BeginDay() => (Taken, Next) = (0, Taken < MostADay ? Next : 0);
    }

    [Answers(23, 3)]
    static object Current(Player player)
    {
        var state = Today(player);
        var left = player.World.Until(state.Next, Seconds);
        // The daily limit is asked first, because the countdown goes on after the last surprise
        // and would otherwise show as waiting or ready.
        return new { cget = state.Taken >= MostADay ? Over : left > 0 ? Waiting : Ready, ctime = left, awardvo = Array.Empty<ResourceValue>() };
    }

    [Answers(23, 4)]
    static object Take(Player player)
    {
        var state = Today(player);
        if (state.Taken >= MostADay || player.World.Until(state.Next, Seconds) > 0)
            throw new Refusal("尚未达到领取条件");
        state.Taken++;
        // Counts from the taking, not from when it was due: a surprise left lying for three hours
        // delays the next one by as much.
        state.Next = player.World.Now + Seconds;
        return new { cget = Waiting, ctime = Seconds, awardvo = player.Add(player.World.Pick(surprises)) };
    }

    static State Today(Player player)
    {
        var state = player.Part<State>();
        // Zero means that no countdown runs. Starting it here makes a Take without an earlier look
        // start one too, and be refused.
        if (state.Next == 0)
            state.Next = player.World.Now + Seconds;
        return state;
    }
}
