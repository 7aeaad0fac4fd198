namespace Sixfold;

/// <summary>Where the tutorial stands.</summary>
[ForScripts]
public sealed class GuideModel : Model
{
    int mStep;
    int mPoint;

    /// <summary>The next one to run; 0 while none does.</summary>
    public int Step
    {
        get => mStep;
        set => mStep = value;
    }

    /// <summary>Begins the guide of a feature that has just opened.</summary>
    public void Execute(XmlOpenConditions opened) => Execute(opened.guide_step);

    /// <summary>Goes on with the tutorial from this step. Without a screen that shows it, it is over at once.</summary>
    public void Execute(int step) =>
        mStep = ModuleGate.Stands(ModuleName.Guide) && ModuleManager.Show(ModuleName.Guide, null, hideCity: false) is not null ? step : 0;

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
}
