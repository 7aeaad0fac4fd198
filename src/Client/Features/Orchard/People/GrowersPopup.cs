namespace Sixfold;

/// <summary>A list of those who grow peaches, with a tab for each region.</summary>
/// <param name="type">1 for the week's peaches, 2 for reputations.</param>
public abstract class GrowersPopup<T>(int type) : SinglePopup<T> where T : GrowersPopup<T>
{
    const int reputations = 2;

    [Children("Info/Tab")] Toggle[] mTabs = [];
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("Tips")] SceneObject mTips;

    readonly FactoryModel mModel = ModelManager.GetModel<FactoryModel>();

    protected FactoryModel Model => mModel;

    protected override void OnStart()
    {
        this.Observe(mModel, FactoryTypeEvent.OPEN_FACTORY_TOP_SUCCEED, top => OpenFactoryTopSucceed((GetFactoryTopListValue)top!));
        mListContent.eventHandler = Handler;
        // The player's own, where he has a rank.
        mTabs[Math.Max(1, OrchardRegion.Of(GlobalModel.GetUser().level)) - 1].IsOn = true;
        base.OnStart();
    }

    /// <summary>Heard at the start, too.</summary>
    public void OnChangeTab(Toggle tab) => mModel.DoOpenFactoryTop(Array.IndexOf(mTabs, tab) + 1, type);

    void OpenFactoryTopSucceed(GetFactoryTopListValue top)
    {
        // An answer for a tab that isn't open any more.
        if (top.checkType != type || !mTabs[top.checkRegion - 1].IsOn)
            return;
        // Servers may send those of all regions.
        if (type == reputations)
            top.listvo.RemoveAll(one => OrchardRegion.Of(one.level) != top.checkRegion);
        foreach (var one in top.listvo)
            (one.checkRegion, one.checkType) = (top.checkRegion, top.checkType);
        mListContent.DataProvider = new ListCollection(top.listvo);
        mTips.Active = top.listvo.Count == 0;
        Show(top);
    }

    protected virtual void Show(GetFactoryTopListValue top)
    {
    }

    protected virtual void Handler(string type, object? data)
    {
    }

    public void OnClickBack() => Close();
}
