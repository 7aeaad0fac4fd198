/*
 * Applies what the server pushes during the game to the player's store and tells observers about
 * it. RegisterPushes, called by the constructor, ties pairs of numbers to handlers: group 100
 * concerns the player, 120 single owned records, and 99999 the end of the session. Changes to the
 * player come as a list of names with text values, which UserCallback sets and UserDeltaCallback
 * adds. Each entry runs inside Try, and one UPDATE_USER_AFTER closes the list. Owned records go
 * through OnItem, which uses the result of an Update method to choose between changing and adding.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    /// <summary>
    /// Seconds until the next point. UpdateUserTimer takes one off each second, and Refill starts
    /// them again.
    /// </summary>
    const int secondsPerOrder = 300;
    const int secondsPerEndurance = 900;

    void RegisterPushes()
    {
        mSocketManager.RegisterCallback(100, 101, UserCallback);
        mSocketManager.RegisterCallback(100, 102, NoticeCallback);
        mSocketManager.RegisterCallback(100, 112, UserDeltaCallback);
        mSocketManager.RegisterCallback(100, 120, (push, _) => NotifyAnObserver(GlobalEventType.INVITE_TEAM, ObjectHelper.Get<CityInviteValue>(push)));

        // The first argument is the command within group 120. Commands 2 and 8 name no event, so
        // OnItem changes their lists without notifying observers itself.
        OnItem<EquipValue>(1, mEquips, item => item.num, UpdateEquip, GlobalEventType.UPDATE_EQUIP,
            after: item => MarkOwned(GetEquipCollectByID(item.item_id)));
        OnItem<EquipFragmentValue>(2, mEquipFragments, item => item.num, UpdateEquipFragment);
        OnItem<TreasureValue>(3, mTreasures, item => item.num, UpdateTreasure, GlobalEventType.UPDATE_TREASURE,
            after: item => MarkOwned(GetTreasuresCollectByID(item.item_id)));
        OnItem<EquipDressValue>(5, mEquipDresses, item => item.num, UpdateEquipDress, GlobalEventType.UPDATE_DRESS);
        OnItem<DirectValue>(6, mDirect, item => item.num, UpdateDirect, GlobalEventType.UPDATE_DIRECT);
        OnItem<HeroValue>(7, mHeroes, item => item.num, UpdateHero, GlobalEventType.UPDATE_HERO);
        OnItem<HeroDebrisValue>(8, mHeroDebris, item => item.num, UpdateHeroDebris);
        OnItem<GenuineValue>(12, mGenuines, item => item.num, UpdateGenuine, GlobalEventType.UPDATE_GENUINE);
        OnItem<TacticsFragmentValue>(13, mTacticsFragments, item => item.num, UpdateTacticsFragment, GlobalEventType.UPDATE_TACTICS_FRAGMENT);
        OnItem<StoneValue>(14, mStones, item => item.num, UpdateStone, GlobalEventType.UDPATE_STONE);
        OnItem<AwakeBagValue>(15, mAwakeEquips, item => item.num, UpdateAwakeEquip, GlobalEventType.UPDATE_AWAKEEQUIP);
        OnItem<TreasureStoneValue>(16, mTreasureStones, item => item.num, UpdateTreasureStone, GlobalEventType.UPDATE_TREASURESTONE);

        // This one may also log out the account on the device; the next only goes back to the
        // login.
        OnLogout(99999, "您的账号在另一设备登录，密码或已泄漏。建议前往用户中心更改密码，如有疑问请联系客服", LeaveAccount);
        OnLogout(99998, "主人有新的静态数据需要更新\n请您重新登录。", GameManager.GetInstance().RetrunLogin);
    }

    /// <summary>The server pushes one owned record: created, changed, or used up when its count is below 1.</summary>
    void OnItem<T>(
        int command, Belongings<T> owned, Func<T, long> count, Func<T, T?> update, string? eventName = null, Action<T>? after = null)
        where T : class, new() => mSocketManager.RegisterCallback(120, command, (push, _) =>
    {
        var pushed = ObjectHelper.Get<T>(push);
        // A null from update means that no record with this key is stored, so the pushed one is
        // added. Otherwise its values have been copied into the stored record.
        if (count(pushed) < 1)
            owned.Remove(pushed);
        else if (update(pushed) is null)
            owned.Add(pushed);
        // The event and the after step follow a removal, too, and both get the pushed record, not
        // the stored one.
        if (eventName is not null)
            NotifyAnObserver(eventName, pushed);
        after?.Invoke(pushed);
    });

    /// <summary>
    /// Only 0 turns into 1: an entry in another state keeps it, and a missing entry is skipped.
    /// </summary>
    static void MarkOwned(CollectInfoVO? entry)
    {
        if (entry is { activate: 0 })
            entry.activate = 1;
    }

    void UserCallback(ASObject? push, ASObject? request)
    {
        var changes = ObjectHelper.Get<List<UserChangeValue>>(push?["list"]);
        var isRoleChanged = false;
        // The |= calls SetUser for later entries even when an earlier one returned true; a
        // short-circuiting || would leave them unapplied.
        foreach (var change in changes)
            Try(change, () => isRoleChanged |= SetUser(change.type, change.value));
        NotifyAnObserver(GlobalEventType.UPDATE_USER_AFTER, changes);
        if (isRoleChanged && EnvUtil.IsQuickPackage)
            QuickMgr.GetIns().UpRoleInfoLevelUp();
    }

    /// <summary>Whether that changed the player's level or VIP level.</summary>
    bool SetUser(string type, string value)
    {
        switch (type)
        {
            case "level":
                return SetLevel(TypeHelper.ToInt32(value));
            case "vip_lv":
                return SetAndTell(ref mUser.vip_lv, TypeHelper.ToInt32(value), GlobalEventType.VIP_LEVELUP);
            case "haspay":
                SetAndTell(ref mUser.haspay, TypeHelper.ToInt32(value), GlobalEventType.UPDATE_HASPAY);
                break;
            case "huid":
                SetAndTell(ref mUser.huid, value, GlobalEventType.UPDATE_HUID);
                break;
            case "hero_id":
                SetLord(TypeHelper.ToInt32(value));
                break;
            // Changes no field of the player; the entry only triggers a message.
            case "fastend":
                LabelAlert.Show("赛事已到结束时间，由于参赛选手太多，后续比赛赛果直接得出！");
                break;
            default:
                // Converted to whatever the field is: a text, or a number of its width.
                ObjectHelper.SetValue(mUser, new ASObject { [type] = value });
                break;
        }

        return false;
    }

    /// <summary>
    /// Stores before it notifies, so that observers read the new value. An equal value raises no
    /// event and returns false, which keeps a repeated VIP level from counting as a role change.
    /// </summary>
    bool SetAndTell<T>(ref T field, T value, string eventName)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return false;
        field = value;
        NotifyAnObserver(eventName);
        return true;
    }

    /// <summary>
    /// The main hero's level and the time are set before USER_LEVELUP, so its observers find them
    /// up to date.
    /// </summary>
    bool SetLevel(int level)
    {
        if (level == mUser.level)
            return false;
        if (GetMainHero() is { } lord)
            mHeroes.Update(lord.htid, stored => stored.hero_level = level);
        mUser.levelupTime = TimeHelper.ServerTime;
        // Kept because the next line overwrites it. A jump from 9 to 12 tells LevelReached(9, 12),
        // which opens features with an open_point of 10, 11 or 12.
        var before = mUser.level;
        SetAndTell(ref mUser.level, level, GlobalEventType.USER_LEVELUP);
        News.Tell(new LevelReached(before, level));
        return true;
    }

    /// <summary>
    /// The player's hero_id is set before the main hero is looked up, and the event goes out even
    /// when the id is the same.
    /// </summary>
    void SetLord(int heroId)
    {
        mUser.hero_id = heroId;
        if (GetMainHero() is { } lord)
            mHeroes.Update(lord.htid, stored => stored.hero_id = heroId);
        NotifyAnObserver(GlobalEventType.UPDATE_USER_IMAGE);
    }

    void UserDeltaCallback(ASObject? push, ASObject? request)
    {
        var changes = ObjectHelper.Get<List<UserChangeValue>>(push?["list"]);
        // The number is converted inside the action, so that Try catches an unreadable one and the
        // next entries still apply.
        foreach (var change in changes)
            Try(change, () => ChangeUser(change.type, TypeHelper.ToInt32(change.value)));
        NotifyAnObserver(GlobalEventType.UPDATE_USER_AFTER, changes);
    }

    void ChangeUser(string type, int delta)
    {
        // Orders and endurance have a maximum and a countdown, so they go through Refill; other
        // fields are found by their name.
        if (type == "orders")
            Refill(ref mUser.orders, delta, mUser.orders_max, ref mUser.order_left_time, secondsPerOrder);
        else if (type == "endurace")
            Refill(ref mUser.endurace, delta, mUser.endu_max, ref mUser.endu_left_time, secondsPerEndurance);
        else
            ObjectHelper.ChangeValue(mUser, type, delta);
    }

    /// <summary>
    /// Restarts the countdown while points are short of the maximum and sets it to 0 once they
    /// reach it. With a maximum of 10, 8 points and a delta of 1 give 9 and a full interval; one
    /// more gives 10 and 0.
    /// </summary>
    static void Refill(ref int points, int delta, int most, ref int left, int seconds)
    {
        if (points < most)
            points += delta;
        left = points < most ? seconds : 0;
    }

    /// <summary>One entry that makes no sense does not keep the others from applying.</summary>
    static void Try(UserChangeValue change, Action action)
    {
        // Other kinds of exceptions pass through, which ends the loop over the entries before
        // UPDATE_USER_AFTER is sent.
        try
        {
            action();
        }
        catch (Exception exception) when (exception is FormatException or OverflowException or ArgumentException)
        {
            Logger.Log(change.type + " set value failed!!");
        }
    }

    void NoticeCallback(ASObject? push, ASObject? request)
    {
        var type = ObjectHelper.Get<NoticeValue>(push).type;
        // The mark is stored before anybody is told, so that listeners and models already read the
        // new value. Models get this notice like the others.
        if (type == NoticeValue.Mark)
        {
            mUser.SetMark(push!.Int("place"), push.Int("value"));
            News.Tell(new Marked(push.Int("place")));
        }

        foreach (var model in ModelManager.All<INoticed>())
            model.OnNotice(type);
    }

    /// <summary>On some devices the account is logged out, too. The way back to the login doesn't wait for that, which may fail.</summary>
    static void LeaveAccount()
    {
        if (Edition.LogsOutOnDevice)
            PlatformManager.GetInstance().Logout();
        GameManager.GetInstance().RetrunLogin();
    }

    /// <summary>
    /// The connection is stopped before the message appears, and leave runs only when the player
    /// closes the message.
    /// </summary>
    void OnLogout(int command, string text, Action leave) => mSocketManager.RegisterCallback(99999, command, (_, _) =>
    {
        SocketManager.GetInstance().Stop(false);
        Alert.Show(text, "", closeHandler: _ => leave());
    });
}
