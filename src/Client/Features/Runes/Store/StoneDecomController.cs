/*
 * Lets the player mark stones in a list, shows what they give back, and asks the model to take
 * them apart. Events from mList reach EventHandler, which turns each into a new selection for
 * Choose; that stores it and redraws the description and the returns. OnDecom checks the
 * selection, asks first when something valuable is in it, and Break sends it. A success or a lost
 * answer makes the list draw itself again.
 */
namespace Sixfold;

/// <summary>Takes stones apart. What comes back stands beside the last one that was chosen.</summary>
[ForScripts]
[OnTemplate("Stone/StoneDecomRender")]
public sealed class StoneDecomController : UIScriptBehaviour
{
    /// <summary>From so many stars on the player is asked first.</summary>
    const int precious = 5;

    [Child("StoneDescRender")] StoneDescRender mDesc;
    [Child("StoneListMutiSelectRender")] StoneListMutiSelectRender mList;
    [Child("StoneDecomDesc/Grid")] Grid mGrid;
    [Children("StoneDecomDesc/Grid")] UIGoodsItemRenderer[] mReturns = [];
    [Child("StoneDecomDesc/Label1")] SceneObject mCaption;
    [Child("StoneDecomDesc/Label2")] SceneObject mNothing;

    readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();
    /// <summary>
    /// Changes only in Choose, so the returns, the captions and what is sent stay in step with it.
    /// </summary>
    readonly List<StoneValue> mSelectList = [];

    public TypeEventHandler? eventHandler;

    protected override void OnStart()
    {
        mList.eventHandler = EventHandler;
        foreach (var cell in mReturns)
            cell.eventHandler = UIGoodsItemRenderer.ShowTapped;
        this.Observe(mModel, StoneEventType.DECOM_SUCCESS, _ => InvalidNow());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => InvalidNow());
        base.OnStart();
    }

    protected override void CommitData() => mList.InvalidNow();

    public void EventHandler(string type, object? data)
    {
        switch (type, data)
        {
            case (StoneEventType.ON_SELECTED, UIStoneItemRender { Stone: { } stone } cell):
                cell.IsSelect = !cell.IsSelect;
                // Taking a mark away passes null as the shown stone, so the description hides even
                // while other stones stay selected.
                Choose(cell.IsSelect ? [.. mSelectList, stone] : [.. mSelectList.Where(other => other != stone)], cell.IsSelect ? stone : null);
                break;
            case (StoneEventType.ON_SELECTED_ALL, ListCollection stones):
                foreach (StoneValue stone in stones)
                {
                    // The mark is kept on the stone itself; UpdateItem then tells the collection
                    // about it, one stone at a time.
                    stone.isSelect = true;
                    stones.UpdateItem(stone);
                }

                Choose([.. stones.Cast<StoneValue>()], null);
                break;
            case (StoneEventType.ON_CANCEL_SELECTED_ALL, _):
                Choose([], null);
                break;
        }
    }

    void Choose(StoneValue[] stones, StoneValue? shown)
    {
        // The callers build a fresh array, partly out of mSelectList, before this runs, so
        // clearing the list first loses nothing.
        mSelectList.Clear();
        mSelectList.AddRange(stones);
        mDesc.Object.Active = shown is not null;
        mDesc.Data = shown;
        mCaption.Active = mGrid.Object.Active = stones.Length > 0;
        mNothing.Active = stones.Length == 0;
        ShowReturns();
    }

    void ShowReturns()
    {
        // Each part is read as bid, id and number, and parts with the same bid and id are added
        // up. Two stones that give (1, 7, 50) and (1, 7, 30) show one reward of 80. A stone
        // without a table row is looked up with 0 stars.
        var back = mSelectList.Select(stone => mModel.GetXmlStoneLv(stone.level, XmlModel.Get<XmlFushi>(stone.item_id)?.star ?? 0)).SelectMany(static step => TableText.Rows(step?.refine_coin))
            .GroupBy(static part => ((int)part[0], (int)part[1]), static part => (long)part[2]).Select(static part => new ResourceValue { bid = part.Key.Item1, id = part.Key.Item2, num = part.Sum() }).ToArray();
        mReturns.ShowEach(Array.ConvertAll(back, static reward => reward.ToValueByBID()));

        mGrid.Place();
    }

    public void OnDecom()
    {
        if (mSelectList.Count == 0)
        {
            LabelAlert.Show("请选择下方符石进行分解");
            return;
        }

        // One such stone is enough for the question. Five stars already count; a missing table row
        // compares as null and doesn't.
        if (mSelectList.Exists(static stone => stone.level > 1 || StoneRules.IsWashed(stone) || XmlModel.Get<XmlFushi>(stone.item_id)?.star >= precious))
            Alert.Ask("其中有强化、洗练过或5星以上的符石，\n是否确定分解？", Break, "提示");
        else
            Break();
    }

    void Break()
    {
        AudioManager.GetInstance().PlaySound("equip");
        // One stone goes as its number with an empty text, several go as 0 with a list such as
        // "11,12". The selection is read here, thus only after the player has agreed.
        if (mSelectList is [var one])
            mModel.DoDecomStone(one.etid, "");
        else
            mModel.DoDecomStone(0, string.Join(',', mSelectList.Select(static stone => stone.etid)));
    }

    public void OnClose()
    {
        Object.Destroy();
        eventHandler?.Invoke(StoneEventType.CLOSE_STONE_SELECT, null);
    }
}
