namespace Sixfold;

/// <summary>
/// The player's store: the player's record and one list per kind of thing that the player owns.
/// Filled at login; kept current by replies, pushes, features and scripts. Screens keep references to the stored records.
/// </summary>
[ForScripts]
public sealed partial class GlobalModel : Model, IReconnected
{
    readonly UserValue mUser = new();
    readonly SocketManager mSocketManager = SocketManager.GetInstance();

    public GlobalModel()
    {
        mHeroes.Added = hero => MarkHeroOwned(hero.hero_id);
        mEquipDresses.Added = Collect;
        mTreasures.Added = SetCrystals;
        mStones.Added = FormatStoneWashAddBuyOne;
        mTreasureStones.Added = _ => SetCrystals();
        mTreasureStones.Removed = _ => SetCrystals();
        RegisterReplies();
        RegisterPushes();
    }

    public UserValue User => mUser;

    /// <summary>Where something waits until somebody has looked, for <see cref="Waiting"/>.</summary>
    internal Dictionary<string, int> Raised { get; } = [];

    public static UserValue GetUser() => ModelManager.GetModel<GlobalModel>().User;

    public int RoleCreateTime
    {
        get => mUser.createTime;
        set => mUser.createTime = value;
    }

    public int RoleLevelUpTime
    {
        get => mUser.levelupTime;
        set => mUser.levelupTime = value;
    }

    /// <summary>Whether some treasure has room for a loose crystal.</summary>
    public bool isHasTreasureCanInsert { get; set; }

    /// <summary>The hero that the line-up screens show.</summary>
    public HeroValue? SelectedHero { get; set; }

    /// <summary>The scripts have entered the game and hand over what the server sent.</summary>
    public static void LuaInitUser(byte[] playerBuffer, byte[] loginBuffer)
    {
        var store = ModelManager.GetModel<GlobalModel>();
        ModelManager.GetModel<LoginModel>().Parameter = Decode<UdidValue>(loginBuffer);
        store.mUser.Copy(Decode<UserValue>(playerBuffer));
        store.InitUser(null, true);
        if (!Config.IsLogined)
            ModuleManager.Show("Load", false);
        Config.IsLogined = true;
    }

    /// <summary>The game was entered, or entered again after a reconnect.</summary>
    public void InitUser(ASObject? user, bool isLua)
    {
        if (!isLua)
            ObjectHelper.SetValue(mUser, user);
        UpdateManager.GetInstance().RemoveTimerHandler(UpdateUserTimer);
        UpdateManager.GetInstance().AddTimerHandler(UpdateUserTimer, 1, -1);
        QuickMgr.GetIns().UpRoleInfoEnterGame();
        NotifyAnObserver(GlobalEventType.UPDATE_USER_AFTER);
    }

    /// <summary>Every second: counts down to the next points of endurance and orders, which the server then pushes.</summary>
    public void UpdateUserTimer()
    {
        CountDown(ref mUser.endu_left_time);
        CountDown(ref mUser.endu_full_time);
        CountDown(ref mUser.order_left_time);
        CountDown(ref mUser.order_full_time);
        WatchClock();
        if (HasObserver(GlobalEventType.UPDATE_USER_TIMER))
            NotifyAnObserver(GlobalEventType.UPDATE_USER_TIMER);
    }

    static void CountDown(ref int seconds)
    {
        if (seconds > 0)
            seconds--;
    }

    static T? Decode<T>(byte[] buffer) where T : class
    {
        try
        {
            return ProtobufCoder.Decode<T>(buffer);
        }
        catch (Exception exception)
        {
            Log.Error($"A {typeof(T).Name} from the scripts cannot be read", exception);
            return null;
        }
    }

    /// <summary>Scripts that watch an owned record get a copy of it.</summary>
    internal static T? TellScripts<T>(string eventName, T? record) where T : class
    {
        if (record is not null && ScriptManager.MessageManager is { } bridge && bridge.HasObserver(eventName))
            bridge.NotifyAnObserver(eventName, [Json.Write(record)]);
        return record;
    }
}
