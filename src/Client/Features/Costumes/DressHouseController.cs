namespace Sixfold;

/// <summary>All costumes for the player's own hero, with what collecting them gives to everybody in the line-up.</summary>
[ForScripts]
public sealed class DressHouseController : Component
{
    [Child("ScrollView/ListContent")] UIListContent mList;
    [Child("Sum")] Label mSum;

    public Template? row;

    readonly DressModel mModel = ModelManager.GetModel<DressModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    ListCollection mDresses = new();

    protected override void OnStart()
    {
        mDresses = new ListCollection(XmlModel.GetAll<XmlDress>().Where(static dress => dress.if_show == 1 && dress.gender == GlobalModel.GetUser().sex).ToArray());
        mList.ItemRenderer = row;
        mList.eventHandler = OnListEvent;
        mList.DataProvider = mDresses;
        this.Observe(mModel, DressEventType.SETUP_SUCCEED, _ => Draw());
        this.Observe(mModel, DressEventType.SETDOWN_SUCCEED, _ => Draw());
        this.Observe(mModel, DressModel.RAISED, _ =>
        {
            LabelAlert.Show("升级成功");
            Draw();
        });
        InitSumBuff();
    }

    void Draw()
    {
        foreach (var dress in mDresses.OfType<XmlDress>().ToList())
            mDresses.UpdateItem(dress);
        InitSumBuff();
    }

    void InitSumBuff()
    {
        var sums = mDresses.OfType<XmlDress>().Where(dress => mGlobalModel.HasCollected(dress))
            .SelectMany(dress => DressText.Read(dress.collect_give).Concat(DressText.Read(dress.list_attribute3, mGlobalModel.GetDressCollectByID(dress.id)?.level ?? 0)))
            .GroupBy(static bonus => bonus.Attribute, static bonus => bonus.Value).Select(static sum => (sum.Key, sum.Sum())).ToList();
        mSum.Text = sums.Count == 0 ? "收集时装，加强全部上阵武将" : "全部上阵武将  " + DressText.Lines(sums, "[00ff00]", "  ");
    }

    void OnListEvent(string type, object? data)
    {
        var dress = (XmlDress)data!;
        if (type == DressEventType.CLICK_TRY)
            DressPopup.Show(new EquipDressValue { item_id = dress.id, num = 1 }, DressPopup.Confirm, null);
        else
            Alert.Ask($"提升{dress.name}的收集等级？\n{DressText.Lines(DressText.Read(dress.list_attribute3), between: "  ")}\n需要{DressText.Cost(dress.cost_attribute)}",
                () => mModel.DoGetUpItemRequest(new ASObject { ["itemid"] = dress.id }));
    }
}
