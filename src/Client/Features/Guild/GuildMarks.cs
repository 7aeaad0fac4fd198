namespace Sixfold;

/// <summary>What there is to do for the guild today.</summary>
static class GuildMarks
{
    static UserValue User => GlobalModel.GetUser();

    [Waits(ModuleName.ArmyGroup)]
    static bool IsWaiting() => User.family_id > 0
        && (User.GetMark(Marks.PearlGrabs) > 0 || User.GetMark(Marks.GuildCopy) > 0 || User.GetMark(Marks.GuildWorship) == 0 || User.GetMark(Marks.GuildHall) == 0 || IsCalledToWar());

    /// <summary>The siege takes guilds, or its winners give a banquet.</summary>
    [Waits(ModuleName.GroupWar)]
    static bool IsCalledToWar() => User.GetMark(Marks.GroupWar) > 0;

    [Hears]
    static void OnDay(DayBegan day)
    {
        User.SetMark(Marks.GuildWorship, 0);
        User.SetMark(Marks.GuildHall, 0);
    }
}
