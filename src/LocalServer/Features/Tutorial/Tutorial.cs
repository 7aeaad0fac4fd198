namespace Sixfold.LocalServer.Features;

/// <summary>How far the first evening has come. The client tells points on its way; a player who comes back goes on at the last step from which that makes sense.</summary>
static class Tutorial
{
    const int Prologue = 9000;
    const int Recruiting = 11000;
    const int Placing = 12000;
    const int Strengthening = 13000;
    const int SecondBoss = 13005;
    const int ThirdBoss = 13014;
    const int LastPoint = 1012;

    /// <summary>Whoever has beaten so many bosses on the road needs no hand any more.</summary>
    const int KnownStages = 3;

    /// <summary>From which point on the tutorial begins at which step.</summary>
    static readonly (int Point, int Step)[] steps = [(1001, Prologue), (1004, 10000), (1006, Recruiting), (1009, Placing), (1011, SecondBoss)];

    /// <summary>First told before the game is entered, right after the character was made.</summary>
    [Answers(1, 4)]
    static void Save(World world, Session session, int step_id)
    {
        var user = (world.Find(session.AccountId) ?? throw new Refusal("您还没有角色")).User;
        if (user.is_newer != 0)
            return;
        if (step_id >= LastPoint)
            End(user);
        else
            user.step_point = Math.Max(user.step_point, steps.LastOrDefault(step => step.Point <= step_id, steps[0]).Step);
    }

    [AtEntry]
    static void Resume(Player player)
    {
        if (player.User.is_newer != 0)
            return;
        var (beaten, user) = (Road.StagesOf(player), player.User);
        if (beaten >= KnownStages)
        {
            End(user);
            return;
        }

        // A boss falls before the fight is to be seen, and nobody meets the same one again. What was done since isn't asked for twice, either.
        if (beaten == 1 && user.step_point < Recruiting)
            user.step_point = Recruiting;
        if (user.step_point == Recruiting && player.Part<Recruitment.State>().NextFreeOrdinary != 0)
            user.step_point = Placing;
        if (user.step_point == Placing && player.Things.Heroes.Exists(static hero => hero.hpos == 2))
            user.step_point = Strengthening;
        if (user.step_point == Strengthening && player.Things.Heroes.Exists(static hero => hero is { hpos: 2, hero_level: > 1 }))
            user.step_point = SecondBoss;
        if (beaten == 2 && user.step_point == SecondBoss)
            user.step_point = ThirdBoss;
    }

    /// <summary>The city plays its own music for whoever stands at the first step.</summary>
    static void End(UserValue user) => (user.is_newer, user.step_point) = (1, Prologue);
}
