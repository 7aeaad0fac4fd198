/*
 * Controls whether the city's buttons are visible, enabled, locked or marked as new. Buttons are
 * looked up by object name in mNavigations, so a name that is not there changes no button.
 * ShowMarked reads the server's marks from the user, sets visibility from them and finishes with
 * OnNavigationLock, which hides whatever never opens and redraws locks and new marks.
 */
namespace Sixfold;

public sealed partial class CityController
{
    const string newFlagName = "NewFlag";

    /// <summary>On a button of the usual size.</summary>
    static readonly Vector2 markPlace = new(30, 20);
    const float buttonSize = 96;

    /// <summary>
    /// Several buttons may share a name, and destroyed ones are left out.
    /// </summary>
    public List<SceneObject> GetNavigation(string name) => mNavigations.FindAll(button => button.Live()?.Name == name);

    public void SetNavigationFlag(string name, bool flag, int num) => mModel.UpdateFlag(name, flag, num);

    /// <summary>A red dot says more than the mark for new things.</summary>
    void ShowNew(SceneObject button)
    {
        // The mark needs a new flag, a level that is reached and no red dot waiting under the same
        // name.
        var isShown = mModel.GetNewFlag(button.Name) && ModuleGate.IsReached(button.Name) && !Waiting.At(button.Name);
        // The mark is made only when first needed, and afterwards just switched on and off.
        if ((button.Find(newFlagName) ?? (isShown ? MarkNew(button) : null)) is { } mark)
            mark.Active = isShown;
    }

    public void SetNavigationNewFlag(string name, bool flag)
    {
        // The model comes first, because ShowNew reads the flag back from it. The red dots are
        // asked again at the end, since IsMoreWaiting counts new flags too.
        mModel.SetNewFlag(name, flag);
        GetNavigation(name).ForEach(ShowNew);
        Waiting.AskAgain();
    }

    /// <summary>What is folded away still calls.</summary>
    bool IsMoreWaiting() => mOtherButtons.Find("Grid")!.Children.Any(button => Waiting.At(button.Name) || mModel.GetNewFlag(button.Name));

    public void SetNavigationVisible(string name, bool visible)
    {
        foreach (var button in GetNavigation(name))
            button.Active = visible;
        // The grid is laid out again because the set of visible buttons may have changed.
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
        // Both the button's own name and the module behind it must be reached. An empty target has
        // no module that could be missing, so Stands is not asked.
        var isOpen = ModuleGate.IsReached(name) && ModuleGate.IsReached(target) && (target.Length == 0 || ModuleGate.Stands(target));
        // The later level counts: with 10 for the button and 25 for its module, a player at 20
        // reads 25. Nothing is written once the level is reached, or if it lies above max_level.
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
            // This only hides, so it has to follow the calls that make buttons visible, as it does
            // in ShowMarked.
            if (!ModuleGate.EverOpens(button.Name) || !ModuleGate.EverOpens(BehindButton(button.Name)))
                button.Active = false;
            if (button.Find("Locker") is not null)
                SetNavigationLock(button.Name);
            ShowNew(button);
        }

        mGrid.Place();
        mOtherButtons.Find<Grid>("Grid")!.Place();
        Waiting.AskAgain();
    }

    SceneObject? MarkNew(SceneObject button)
    {
        // Gives null when the mark cannot be loaded, and ShowNew then leaves the button unmarked.
        if (Load(newFlagName)?.Make(button, newFlagName) is not { } mark)
            return null;
        var ground = button.Get<Sprite>()!;
        // Scaled with the button: at a height of 96 the offset is (30, 20), at 48 it is (15, 10).
        mark.Position = markPlace * (ground.Height / buttonSize);
        mark.Get<Sprite>()?.Depth = ground.Depth + 2;
        return mark;
    }

    /// <summary>Buttons that the server shows to some players only.</summary>
    void ShowMarked()
    {
        foreach (var mark in (ReadOnlySpan<int>)[Marks.Rewards, Marks.Festival, Marks.MonthCard, Marks.VipOnly, Marks.Wishing])
            ShowMarked(mark);
        ShowSiege();
        OnNavigationLock();
    }

    /// <summary>While it takes guilds, and while its winners give a banquet.</summary>
    void ShowSiege()
    {
        (mGroupWarSignButton.Active, mGroupWarPartyButton.Active) = (User.fsign == 1, User.clb == 1);
        // The siege buttons may just have appeared where the invite button stands.
        MakeRoomForInvite();
    }

    void ShowMarked(int mark)
    {
        var value = User.GetMark(mark);
        switch (mark)
        {
            case Marks.Rewards:
                SetNavigationVisible(ModuleName.RewardCenter, value > 0);
                break;
            // A value of 0 leaves the button as ShowOffers set it; above 0 shows it and below 0
            // hides it.
            case Marks.Festival when value != 0:
                SetNavigationVisible(ModuleName.FestivalActivity, value > 0);
                break;
            case Marks.MonthCard:
                // Here 0 still shows the button and only a negative value hides it, unlike the
                // rewards, which need more than 0.
                SetNavigationVisible(ModuleName.SpecialMonthCard, value >= 0 && Config.IsShowVip);
                break;
            case Marks.VipOnly:
                ShowVipOnly();
                break;
            case Marks.Wishing:
                SetNavigationVisible(ModuleName.GodWishing, value >= 0);
                break;
        }
    }
}
