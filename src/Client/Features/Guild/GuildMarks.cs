namespace Sixfold;

/// <summary>What there is to do for the guild today.</summary>
static class GuildMarks
{
    const int registrationEnds = 18;

    static UserValue User => GlobalModel.GetUser();

    [Waits(ModuleName.ArmyGroup)]
    static bool IsWaiting()
    {
        var now = Services.Clock.GetLocalNow();
        return User.family_id > 0
            && (User.GetMark(Marks.PearlGrabs) > 0 || User.GetMark(Marks.GuildCopy) > 0 || User.GetMark(Marks.GuildWorship) == 0 || User.GetMark(Marks.GuildHall) == 0 || User.GetMark(Marks.Guild) > 0
                || (now.DayOfWeek == DayOfWeek.Monday && now.Hour < registrationEnds));
    }

    [Hears]
    static void OnDay(DayBegan day)
    {
        User.SetMark(Marks.GuildWorship, 0);
        User.SetMark(Marks.GuildHall, 0);
    }
}
