namespace Sixfold;

/// <summary>Who has the piece that is missing. It lies in the screen, where the tutorial finds it as "Enemy".</summary>
[ForScripts]
[OnTemplate("SnatchTreasure/SnatchTreasureEnemyListPopup")]
public sealed class SnatchTreasureEnemyListPopup : Component
{
    const string place = "Enemy";

    static SnatchTreasureEnemyListPopup? mInstance;

    [Child("Title")] Label mTitle;
    [Child("ScrollView/ListContent")] UIListContent mList;

    readonly SnatchTreasureModel mModel = ModelManager.GetModel<SnatchTreasureModel>();

    public Template? row;

    /// <summary>One that is open shows the new list.</summary>
    public static void Show(SceneObject parent)
    {
        if (mInstance == null)
            mInstance = AssetManager.Instace.LoadAtModule("SnatchTreasureEnemyListPopup", ModuleName.SnatchTreasure)?.Make(parent, place).Get<SnatchTreasureEnemyListPopup>();
        mInstance?.Draw();
    }

    public static void Hide()
    {
        mInstance.Live()?.Object.Destroy();
        mInstance = null;
    }

    public void OnClose() => Hide();

    public void OnRefresh() => mModel.DoGetIndianaList(mModel.selectFragId);

    protected override void OnCreated()
    {
        mList.ItemRenderer = row;
        mList.eventHandler = (type, rival) => Attack((SnatchTreasureUserList)rival!, type == UISnatchTreasureEnemyItemRenderer.Several);
    }

    void Draw()
    {
        mTitle.Text = XmlModel.Get<XmlItemTreasureFragment>(mModel.selectFragId)?.name ?? "";
        mList.DataProvider = new ListCollection(mModel.snatchTreasureIndianaListValue.userlist);
    }

    /// <summary>Whoever takes from the town ends his own truce.</summary>
    void Attack(SnatchTreasureUserList rival, bool isSeveral)
    {
        void Begin()
        {
            if (isSeveral)
                mModel.DoSnatchTreasureFive(mModel.selectFragId, rival.steal_type, rival.id);
            else
                mModel.DoSnatchTreasure(mModel.selectFragId, rival.steal_type, rival.id);
        }

        if (rival.steal_type != SnatchTreasureUserList.Stroller && mModel.snatchTreasureValue is { times: > 0 })
            Alert.Ask("抢夺其他玩家会解除自己的免战。\n还要抢吗？", Begin);
        else
            Begin();
    }
}
