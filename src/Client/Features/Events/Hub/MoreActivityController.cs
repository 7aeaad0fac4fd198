namespace Sixfold;

/// <summary>The hub: a strip with the events that run, and below it the page of the chosen one.</summary>
[ForScripts]
public class MoreActivityController : Controller
{
    /// <summary>The event that was open last.</summary>
    static MoreActivityBtnValue? left;

    [Child("Top")] SceneObject mTop;
    [Child("Top/ScrollView/ListContent")] UIListContent mActivityList;

    MoreActivityModel? mModel;
    MoreActivityBtnValue? mIsSelectBtnData;
    SceneObject? mActModule;

    /// <summary>Which events it shows: those of the hub have no name.</summary>
    protected virtual string Stage => "";

    protected override void OnStart()
    {
        mTop.Active = false;
        mActivityList.eventHandler = OnChangeList;
        // What was claimed waits no longer, and what still waits lights up again.
        this.Hear<ChangeAnswered>(_ => mModel?.DoMark(Stage));
        this.Observe(ModelManager.GetModel<MoreActivityModel>(), MoreActivityEventType.MARKED, button => mActivityList.DataProvider?.UpdateItem(button));
        mModel = ModelManager.GetModel<MoreActivityModel>();
        mModel.InitModel();
        this.Observe(mModel, MoreActivityEventType.INIT_MORE_ACTIVITY_SUCC, OnInitView);
        this.KeepAsking(Ask);
    }

    void Ask() => mModel!.DoAwesomeActivityActive(new ASObject { ["show"] = Stage });

    protected override void OnDestroyed()
    {
        left = mIsSelectBtnData;
        Choose(null);
        if (mModel is not null)
            (mModel.defaultModule, mModel.defaultId) = (null, 0);
    }

    public void OnClose()
    {
        ModuleManager.Back(Object);
        // What was claimed here waits no longer.
        Ask();
    }

    public void OnChangeList(string type, object? data)
    {
        if (type != MoreActivityEventType.CLICK_ACTIVITY_BUTTON || data is not MoreActivityBtnValue button || button == mIsSelectBtnData)
            return;
        ActivityShow(button.moduleName, button.id);
        Choose(button);
    }

    /// <summary>Opens on what another screen has asked for, else goes on with the event that was open.</summary>
    void OnInitView(object? data)
    {
        mTop.Active = true;
        var before = mActivityList.DataProvider?.IndexOf(mIsSelectBtnData);
        mActivityList.DataProvider = data as ListCollection;
        if (data is not ListCollection { Count: > 0 } buttons)
            return;
        // The page stays, unless its event has ended. Others may have come or gone before it.
        if (SocketManager.IsUnasked && buttons.IndexOf(mIsSelectBtnData) is >= 0 and var now)
        {
            if (now != before)
                mActivityList.Follow(now);
            return;
        }

        // The first payment ends its own event, and needs no word.
        if (SocketManager.IsUnasked && mIsSelectBtnData is { moduleName: not ModuleName.FirstCharge })
            Alert.Show("活动已结束", "提示", Alert.YES);
        var wanted = SocketManager.IsUnasked ? null : mModel!.defaultModule is { } module ? AskedFor(module, buttons) : mIsSelectBtnData ?? LeftAmong(buttons);
        var button = wanted ?? (MoreActivityBtnValue)buttons[0]!;
        ActivityShow(button.moduleName, button.id);
        Choose(button);
        mActivityList.Follow(buttons.IndexOf(button));
    }

    /// <summary>Some events take turns with the same page: in place of one that is over, the one that runs is open.</summary>
    MoreActivityBtnValue? AskedFor(string module, ListCollection buttons)
    {
        var asked = mModel!.GetActivityData(module, mModel.defaultId);
        return buttons.IndexOf(asked) < 0 ? buttons.Cast<MoreActivityBtnValue>().FirstOrDefault(button => button.moduleName == module) ?? asked : asked;
    }

    /// <summary>Who comes back finds the event that he has left, unless it has ended.</summary>
    static MoreActivityBtnValue? LeftAmong(ListCollection buttons) => ModuleManager.IsBack && left is not null
        ? buttons.Cast<MoreActivityBtnValue>().FirstOrDefault(static button => (button.moduleName, button.id) == (left.moduleName, left.id)) : null;

    void Choose(MoreActivityBtnValue? button)
    {
        if (mIsSelectBtnData is { } before)
        {
            before.select = 0;
            mActivityList.DataProvider?.UpdateItem(before);
        }

        mIsSelectBtnData = button;
        if (button is null)
            return;
        button.select = 1;
        mActivityList.DataProvider?.UpdateItem(button);
    }

    /// <summary>Puts an event's page in place of the present one.</summary>
    public void ActivityShow(string moduleName, int id)
    {
        mModel!.selectID = id;
        if (mModel.HasObserver(MoreActivityEventType.CHANGE_ACTIVITY))
            mModel.NotifyAnObserver(MoreActivityEventType.CHANGE_ACTIVITY);
        RemoveActivity();
        mActModule = ModuleManager.Show(moduleName, Object, false);
    }

    public void RemoveActivity()
    {
        mActModule.Live()?.Destroy();
        mActModule = null;
    }
}
