/*
 * Turns the player's events from GlobalModel into city events, button marks and platform reports.
 * The constructor calls ObservePlayer and Destroy calls IgnorePlayer; in between, a new level, a
 * new VIP level or an invitation arrives at its handler here. Invitations gather in mInvites,
 * which CityInvitePopup shows and empties.
 */
namespace Sixfold;

/// <summary>What happens to the player and shows in the city.</summary>
public sealed partial class CityModel
{
    const int Tactics = 31;
    const int mostInvites = 10;

    /// <summary>Asks the platform for the report of a new level.</summary>
    const int levelReport = 3;

    ListCollection? mInvites;

    /// <summary>As the channel was last told.</summary>
    int mOldVipLevel = GlobalModel.GetUser().vip_lv;

    /// <summary>Invitations to teams that wait for an answer, oldest first; none before the first one.</summary>
    public ListCollection? Invites => mInvites;

    /// <summary>
    /// Each observer added here needs its removal in IgnorePlayer, or GlobalModel would go on
    /// calling a destroyed model.
    /// </summary>
    void ObservePlayer(GlobalModel player)
    {
        player.AddObserver(GlobalEventType.USER_LEVELUP, OnLevelUp);
        player.AddObserver(GlobalEventType.VIP_LEVELUP, OnVipLevelUp);
        player.AddObserver(GlobalEventType.INVITE_TEAM, OnInvite);
    }

    void IgnorePlayer(GlobalModel player)
    {
        player.RemoveObserver(GlobalEventType.USER_LEVELUP, OnLevelUp);
        player.RemoveObserver(GlobalEventType.VIP_LEVELUP, OnVipLevelUp);
        player.RemoveObserver(GlobalEventType.INVITE_TEAM, OnInvite);
    }

    void OnLevelUp(object? data)
    {
        var user = GlobalModel.GetUser();
        PlatformManager.GetInstance().LuaCallPlatform(levelReport);
        if (!ModelManager.GetModel<BattleModel>().IsBattle)
        {
            // Set before the event, so that a listener already reads true; in battle neither
            // happens.
            IsShowLevelUp = true;
            NotifyAnObserver(CityEventType.SHOW_LEVEL_UP);
        }

        MarkNewPlaces(user);
        // OnModule shows the arrow at levels 6 and 10. Level 7 takes away the one from 6, and 10
        // is left out so that its own can stay.
        if (user.level > 6 && user.level != 10 && HasObserver(CityEventType.HIDE_GUIDE_ARROW))
            NotifyAnObserver(CityEventType.HIDE_GUIDE_ARROW);
        // Only the very level that opens Tactics asks; a missing row gives null, which equals no
        // level.
        if (XmlModel.Get<XmlOpenConditions>(ModuleName.Tactics)?.open_point == user.level)
            Questions.AskAgain(() => Ask(1, of: Tactics));
        NotifyAnObserver(CityEventType.HERO_SHOW_ACTIVITY_LEVEL);
        NotifyAnObserver(CityEventType.VIP_ONLY_ACTIVITY_LEVEL);
    }

    /// <summary>The line-up has room for one more.</summary>
    void MarkNewPlaces(UserValue user)
    {
        // Compared with the level below: 3 places at level 9 and 4 at level 10 raise the mark,
        // equal counts do not.
        if (user.GetLineupHeroCount(user.level) != user.GetLineupHeroCount(user.level - 1))
            UpdateFlag(ModuleName.Formation, true, 0);
        if (user.GetLineupPartnerCount(user.level) == user.GetLineupPartnerCount(user.level - 1))
            return;
        ModelManager.GetModel<FormationModel>().isNewPartner = true;
        UpdateFlag(ModuleName.Formation, true, 0);
    }

    void OnVipLevelUp(object? data)
    {
        if (!BuildSettings.Current.ReportsVipLevel)
            return;
        // Sends the level kept from before, and only then stores the new one: a rise from 2 to 3
        // sends vipLevelUp,2.
        PlatformManager.GetInstance().ExtraFunction($"vipLevelUp,{mOldVipLevel}");
        mOldVipLevel = GlobalModel.GetUser().vip_lv;
    }

    void OnInvite(object? data)
    {
        var invites = mInvites ??= new ListCollection();
        if (invites.Count > mostInvites)
            invites.RemoveAt(0);
        if (data is not CityInviteValue invite || invites.Contains(invite))
            return;
        invites.Add(invite);
        NotifyAnObserver(CityEventType.SHOW_INVITE);
    }
}
