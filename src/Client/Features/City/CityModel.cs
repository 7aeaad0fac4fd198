namespace Sixfold;

/// <summary>
/// The city's buttons, for whoever hides, closes or marks them. A button is named like the module it opens.
/// </summary>
[ForScripts]
public sealed partial class CityModel : RemoteModel
{
    const string SevenDay = ModuleName.SevenDay;
    const string FestivalActivity = ModuleName.FestivalActivity;

    readonly Dictionary<string, bool> mNewMap = [];

    /// <summary>What was raised before there was a city screen to draw it: the latest of each event and button.</summary>
    readonly OrderedDictionary<(string Event, string Name), CityNavigationValue> mWaiting = [];
    GlobalModel? mGlobalModel;

    public CityModel() : base(21)
    {
        mGlobalModel = ModelManager.GetModel<GlobalModel>();
        ObservePlayer(mGlobalModel);
        RegisterReplies();
    }

    /// <summary>Whether the event's button was last shown.</summary>
    public bool IsHasSevenDay { get; private set; }

    /// <summary>Whether the event's button was last shown.</summary>
    public bool IsHasFestivalDay { get; private set; } = true;

    /// <summary>Whether gifts for levels are left.</summary>
    [NotForScripts]
    public bool IsHasLevelGift { get; private set; } = true;

    /// <summary>Seconds until the next reward for being online; none before the server has told.</summary>
    internal int? RewardTime { get; private set; }

    /// <summary>A level was reached outside battle, so locks may have opened.</summary>
    public bool IsShowLevelUp { get; set; }

    /// <summary>Something waits there until this is taken back. What always follows from something is better said by a method that is marked with <see cref="WaitsAttribute"/>.</summary>
    /// <param name="num">Shown on a new dot; 0 shows none.</param>
    public void UpdateFlag(string name, bool value, int num)
    {
        if (Waiting.Set(name, value, num))
            NotifyAnObserver(CityEventType.UPDATE_FLAG, new CityNavigationValue { name = name, value = value, number = num });
    }

    /// <summary>Raises or clears the mark for new things. A drawn red dot says more and stays.</summary>
    public void UpdateNewFlag(string name, bool value)
    {
        if (!value || !GetFlag(name))
            Raise(CityEventType.UPDATE_NEW, name, value);
    }

    public void UpdateVisible(string name, bool visible)
    {
        if (name == SevenDay)
            IsHasSevenDay = visible;
        else if (name == FestivalActivity)
            IsHasFestivalDay = visible;
        else if (name == ModuleName.LevelGift)
            IsHasLevelGift = visible;
        Raise(CityEventType.UPDATE_VISIBLE, name, visible);
    }

    public void UpdateEnable(string name, bool enable) => Raise(CityEventType.UPDATE_ENABLE, name, enable);

    /// <param name="time">Seconds until the next reward for being online; below 1 it is ready.</param>
    public void UpdateRewardTime(int time)
    {
        RewardTime = time;
        NotifyAnObserver(CityEventType.UPDATE_TIME, time);
    }

    /// <summary>As <see cref="UpdateFlag"/>, without telling anybody.</summary>
    public void SetFlag(string name, bool value) => Waiting.Set(name, value, 0);

    /// <summary>The city screen tells what it draws.</summary>
    public void SetNewFlag(string name, bool value) => mNewMap[name] = value;

    public bool GetFlag(string name) => Waiting.At(name);

    public bool GetNewFlag(string name) => mNewMap.GetValueOrDefault(name);

    /// <summary>Lets every feature ask what it has to know for its red dot.</summary>
    public void CheckRedDot() => FirstQuestionAttribute.AskAll();

    public void CheckServerLeader() => Ask(9);

    public void CheckHeroShowAc() => Ask(3, of: Surprises);

    public void DoGetInviteTimes() => Ask(10, of: Teams);

    /// <summary>Begins the guide of the first feature that opens at the player's level; false when none does, or another one runs.</summary>
    public bool CheckGuide()
    {
        var level = GlobalModel.GetUser().level;
        if (XmlModel.GetAll<XmlOpenConditions>().Find(row => row.open_point == level && row.guide_step != 0) is not { } opened || !ModelManager.GetModel<GuideModel>().Execute(opened))
            return false;
        ModelManager.GetModel<LevelTours>().Forget(opened);
        return true;
    }

    /// <summary>The city screen stands and hears what was raised before.</summary>
    public void RaiseWaiting()
    {
        var waiting = mWaiting.ToArray();
        mWaiting.Clear();
        foreach (var ((eventName, _), mark) in waiting)
            NotifyAnObserver(eventName, mark);
    }

    public override void Destroy()
    {
        if (mGlobalModel is not null)
            IgnorePlayer(mGlobalModel);
        mGlobalModel = null;
        base.Destroy();
    }

    void Raise(string eventName, string name, bool value)
    {
        var mark = new CityNavigationValue { name = name, value = value };
        if (!HasObserver(eventName))
            mWaiting[(eventName, name)] = mark;
        NotifyAnObserver(eventName, mark);
    }
}
