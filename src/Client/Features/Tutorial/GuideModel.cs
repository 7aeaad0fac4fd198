namespace Sixfold;

/// <summary>Where the tutorial stands. The server remembers how far the player has come; nothing is kept on this machine.</summary>
[ForScripts]
public sealed class GuideModel : Model
{
    const int beforeFirst = 1000;

    readonly HashSet<int> mStoryMap = [];
    int mStep;
    int mPoint = beforeFirst;
    XmlOpenConditions? mOpen;
    SceneObject? mScreen;

    /// <summary>The next one to run; 0 while none does.</summary>
    public int Step
    {
        get => mStep;
        set => mStep = value;
    }

    /// <summary>The feature whose guide was asked for last.</summary>
    public XmlOpenConditions? Open
    {
        get => mOpen;
        set => mOpen = value;
    }

    /// <summary>Between two steps nothing may lie over the screen.</summary>
    [NotForScripts]
    public bool IsLeading => mScreen.Live() is not null;

    /// <summary>Begins the guide of a feature that has just opened.</summary>
    public bool Execute(XmlOpenConditions opened)
    {
        mOpen = opened;
        return Execute(opened.guide_step);
    }

    /// <summary>Leads the player from this step on. False while he is led already.</summary>
    public bool Execute(int step)
    {
        if (mScreen.Live() is not null || !ModuleGate.Stands(ModuleName.Guide))
            return false;
        mStep = step;
        mScreen = ModuleManager.Show(ModuleName.Guide, null, hideCity: false);
        if (mScreen is null)
            mStep = 0;
        return mScreen is not null;
    }

    /// <summary>Tells the server how far the player has come; the next call without a point tells the one after it.</summary>
    public void DoSavePoint(int point)
    {
        mPoint = point;
        DoSavePoint();
    }

    public void DoSavePoint()
    {
        var arguments = new ASObject { ["user_id"] = ModelManager.GetModel<LoginModel>().Parameter?.user_id ?? 0, ["step_id"] = mPoint++ };
        SocketManager.GetInstance().Ask(1, 4, arguments);
    }

    public void SetStory(int id, bool seen)
    {
        if (seen)
            mStoryMap.Add(id);
        else
            mStoryMap.Remove(id);
    }

    public bool GetStory(int id) => mStoryMap.Contains(id);
}
