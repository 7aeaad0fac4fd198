namespace Sixfold;

public sealed partial class CityController
{
    const string flagName = "NumberFlag";
    const string newFlagName = "NewFlag";

    /// <summary>On a button of the usual size.</summary>
    static readonly Vector2 markPlace = new(30, 20);
    const float buttonSize = 96;

    public List<SceneObject> GetNavigation(string name) => mNavigations.FindAll(button => button.Live()?.Name == name);

    /// <param name="num">Written on a new dot when above 0; one that is drawn already stays as it is.</param>
    public void SetNavigationFlag(string name, bool flag, int num)
    {
        foreach (var button in GetNavigation(name))
        {
            mModel.SetFlag(name, flag);
            if (!flag)
            {
                button.Find(flagName)?.Destroy();
                continue;
            }

            button.Find(newFlagName)?.Destroy();
            if (button.Find(flagName) is null && Mark(button, flagName)?.Find<Label>("Label") is { } label && num > 0)
            {
                label.Text = num.ToString();
                label.Object.Active = true;
            }

            ShowMarks(button);
        }

        MarkMore();
    }

    /// <summary>Nothing waits behind a door that is still closed.</summary>
    static void ShowMarks(SceneObject button) => (button.Find(flagName) ?? button.Find(newFlagName))?.Active = ModuleGate.IsReached(button.Name);

    public void SetNavigationNewFlag(string name, bool flag)
    {
        foreach (var button in GetNavigation(name))
        {
            mModel.SetNewFlag(name, flag);
            if (!flag)
                button.Find(newFlagName)?.Destroy();
            else if (button.Find(newFlagName) is null)
                Mark(button, newFlagName);
            ShowMarks(button);
        }

        MarkMore();
    }

    /// <summary>What is folded away still calls.</summary>
    void MarkMore()
    {
        var more = mMore.Find("Other")!;
        var waits = mOtherButtons.Find("Grid")!.Children.Any(static button => (button.Find(flagName) ?? button.Find(newFlagName)) is { Active: true });
        (more.Find(flagName) ?? (waits ? Mark(more, flagName) : null))?.Active = waits;
    }

    public void SetNavigationVisible(string name, bool visible)
    {
        foreach (var button in GetNavigation(name))
            button.Active = visible;
        mGrid.Place();
    }

    public void SetNavigationEnbale(string name, bool enable)
    {
        foreach (var button in GetNavigation(name))
            button.Get<Button>()!.Enabled = enable;
    }

    /// <summary>What does not open looks closed, with the level from which on it does.</summary>
    public void SetNavigationLock(string name)
    {
        var target = BehindButton(name);
        var isOpen = ModuleGate.IsReached(name) && ModuleGate.IsReached(target) && (target.Length == 0 || ModuleGate.Stands(target));
        var level = Math.Max(ModuleGate.LevelOf(name), ModuleGate.LevelOf(target));
        foreach (var button in GetNavigation(name))
        {
            if (button.Find("Locker") is not { } locker)
                continue;
            locker.Active = !isOpen;
            // What opens later has no level that says when.
            locker.Find<NumberSprite>("Number")!.Number = level > User.level && level <= User.max_level ? level.ToString() : "";
        }
    }

    public void OnNavigationLock()
    {
        foreach (var button in mNavigations)
        {
            if (button.Find("Locker") is not null)
                SetNavigationLock(button.Name);
            ShowMarks(button);
        }

        MarkMore();
    }

    SceneObject? Mark(SceneObject button, string name)
    {
        var mark = Load(name)?.Make(button, name);
        if (mark is null)
            return null;
        mark.Scale = Vector2.One;
        var ground = button.Get<Sprite>()!;
        mark.Position = markPlace * (ground.Height / buttonSize);
        mark.Get<Sprite>()?.Depth = ground.Depth + 2;
        return mark;
    }

    /// <summary>What the server told at the login, and what the player owns.</summary>
    void CheckNavigationFlag()
    {
        SetNavigationFlag(ModuleName.Friend, User.GetMark(Marks.FriendGifts) > 0, 0);
        SetNavigationFlag(ModuleName.Mail, User.GetMark(Marks.Letters) > 0, 0);
        SetNavigationFlag(ModuleName.Activity, IsAnySet(Marks.TowerResets, Marks.TownBoss, Marks.OtherModes, Marks.Tournament, Marks.Gauntlet, Marks.Fighting), 0);
        SetNavigationFlag(ModuleName.Training, IsAnySet(Marks.Fate, Marks.Ghosts, Marks.Exploration), 0);
        SetNavigationVisible(ModuleName.RewardCenter, User.GetMark(Marks.Rewards) > 0);
        SetNavigationFlag(ModuleName.MoreActivity, User.GetMark(Marks.Offers) > 0, 0);
        SetNavigationFlag(ModuleName.HeroShowActivity, User.GetMark(Marks.Offers) > 0, 0);
        SetNavigationFlag(ModuleName.Dungeon, User.GetMark(Marks.Campaign) > 0, 0);
        SetNavigationFlag(ModuleName.ArmyGroup, IsGuildWaiting(), 0);
        SetNavigationFlag(ModuleName.Sign, User.GetMark(Marks.SignIn) > 0, 0);
        SetNavigationFlag(ModuleName.SevenDay, User.GetMark(Marks.SevenDays) > 0, 0);
        SetNavigationFlag(ModuleName.Fate, User.GetMark(Marks.Fate) > 0, 0);
        SetNavigationFlag(ModuleName.Stone, ModuleGate.IsReached(ModuleName.Stone) && ModelManager.GetModel<StoneModel>().CheckHeroEmptyStoneRedDot(), 0);

        if (User.GetMark(Marks.Festival) is >= 1 or -1)
            SetNavigationVisible(ModuleName.FestivalActivity, User.GetMark(Marks.Festival) > 0);
        SetNavigationFlag(ModuleName.FestivalActivity, User.GetMark(Marks.Festival) > 0, 0);
        SetNavigationVisible(ModuleName.SpecialMonthCard, User.GetMark(Marks.MonthCard) >= 0 && Config.IsShowVip);
        SetNavigationFlag(ModuleName.SpecialMonthCard, User.GetMark(Marks.MonthCard) > 0, 0);
        SetNavigationVisible(ModuleName.GodWishing, User.GetMark(Marks.Wishing) >= 0);
        SetNavigationFlag(ModuleName.GodWishing, User.GetMark(Marks.Wishing) > 0, 0);
        mGroupWarSignButton.Active = User.fsign == 1;
        mGroupWarPartyButton.Active = User.clb == 1;

        NavigationHelper.CheckLineup();
        NavigationHelper.CheckHeroRelive();
        NavigationHelper.CheckHeroDebris();
        NavigationHelper.CheckEquipFragment();
        NavigationHelper.CheckTactics();
        NavigationHelper.CheckCollect(mGlobalModel.GetDirectByID(NavigationHelper.collectItem));
        EquipNotUse.SetEquipNotWash();
        OnNavigationLock();
    }

    static bool IsAnySet(params ReadOnlySpan<int> slots)
    {
        foreach (var slot in slots)
            if (User.GetMark(slot) > 0)
                return true;
        return false;
    }

    static bool IsGuildWaiting()
    {
        var now = Services.Clock.GetLocalNow();
        return User.family_id > 0
            && (User.GetMark(Marks.PearlGrabs) > 0 || User.GetMark(Marks.GuildWorship) == 0 || User.GetMark(Marks.GuildHall) == 0 || User.GetMark(Marks.Guild) > 0 || (now.DayOfWeek == DayOfWeek.Monday && now.Hour < 18));
    }
}
