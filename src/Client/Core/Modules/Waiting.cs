namespace Sixfold;

/// <summary>
/// Whether something waits behind a button, card or tab, each named after the module that it opens. Who draws a red dot asks here, mostly through <see cref="RedDot"/>.
/// A feature says so itself: with a method that is marked with <see cref="WaitsAttribute"/>, or with <see cref="Set"/> until it takes that back.
/// </summary>
static class Waiting
{
    /// <summary>What the server's marks are about. The guild's need a guild and say for themselves what they mean.</summary>
    static readonly (int Mark, string Place)[] marks =
    [
        (Marks.FriendGifts, ModuleName.Friend),
        (Marks.Letters, ModuleName.Mail),
        (Marks.TowerResets, ModuleName.LockDemonTower),
        (Marks.TownBoss, ModuleName.BossBattle),
        (Marks.OtherModes, ModuleName.Activity),
        (Marks.Fate, ModuleName.Fate),
        (Marks.Ghosts, ModuleName.Ghost),
        (Marks.Tournament, ModuleName.MatchMagical),
        (Marks.Offers, ModuleName.MoreActivity),
        (Marks.Offers, ModuleName.HeroShowActivity),
        (Marks.Campaign, ModuleName.Dungeon),
        (Marks.Exploration, ModuleName.Explore),
        (Marks.Gauntlet, ModuleName.HellBattle),
        (Marks.Fighting, ModuleName.Fighting),
        (Marks.Missions, ModuleName.BecomeStrong),
        (Marks.OtherMissions, ModuleName.BecomeStrong),
        (Marks.SignIn, ModuleName.Sign),
        (Marks.SevenDays, ModuleName.SevenDay),
        (Marks.Expedition, ModuleName.Expedition),
        (Marks.AttributeGame, ModuleName.AttributeGame),
        (Marks.MonthCard, ModuleName.SpecialMonthCard),
        (Marks.Wishing, ModuleName.GodWishing),
        (Marks.Dragon, ModuleName.DragonQuest),
        (Marks.Festival, ModuleName.FestivalActivity),
        (Marks.LevelGifts, ModuleName.LevelGift),
    ];

    /// <summary>Another number than before: what was asked may have another answer now.</summary>
    public static int Version { get; private set; }

    static UserValue User => GlobalModel.GetUser();

    static Dictionary<string, int> Raised => ModelManager.GetModel<GlobalModel>().Raised;

    /// <summary>Nothing waits behind a door that is still closed.</summary>
    public static bool At(string place) => ModuleGate.IsReached(place) && (Raised.ContainsKey(place) || IsMarked(place) || IsSaid(place));

    /// <summary>How many things wait there, where whoever has raised the dot has said so.</summary>
    public static int NumberAt(string place) => Raised.GetValueOrDefault(place);

    public static void AskAgain() => Version++;

    /// <summary>Remembers that something waits until it is taken back, which also takes back what the server has marked.</summary>
    /// <returns>False when it was so already.</returns>
    public static bool Set(string place, bool isWaiting, int number)
    {
        if (isWaiting ? !Raised.TryAdd(place, number) : !Raised.Remove(place) & !IsMarked(place))
            return false;
        if (!isWaiting)
            TakeBack(place);
        AskAgain();
        return true;
    }

    /// <summary>Other places that stand for the same mark keep their dots.</summary>
    static void TakeBack(string place)
    {
        foreach (var (mark, behind) in marks)
        {
            if (behind != place || User.GetMark(mark) <= 0)
                continue;
            User.SetMark(mark, 0);
            foreach (var (shared, other) in marks)
                if (shared == mark && other != place)
                    Raised.TryAdd(other, 0);
        }
    }

    static bool IsMarked(string place)
    {
        foreach (var (mark, behind) in marks)
            if (behind == place && User.GetMark(mark) > 0)
                return true;
        return false;
    }

    static bool IsSaid(string place)
    {
        foreach (var ask in WaitsAttribute.Of(place))
            if (Ask(ask))
                return true;
        return false;
    }

    /// <summary>A feature that fails leaves the others their dots.</summary>
    static bool Ask(Func<bool> ask)
    {
        try
        {
            return ask();
        }
        catch (Exception exception)
        {
            Log.Error($"{ask.Method.DeclaringType?.Name} cannot say whether something waits", exception);
            return false;
        }
    }
}
