namespace Sixfold;

/// <summary>Yesterday's first at the passes, and what their places bring.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleRankPanle")]
public sealed class HellBattleRankController : UIScriptBehaviour
{
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("LabelName")] Label mLblName;

    public void OnClickClose() => Object.Destroy();

    /// <summary>A place for each entry; whoever names none of them is left out.</summary>
    protected override void CommitData()
    {
        if (Data is not ASObject ranking)
            return;
        var people = ObjectHelper.Get<List<HellBattleRankVO>>(ranking["hell_list"]);
        mListContent.DataProvider = new ListCollection(Enumerable.Range(1, people.Count)
            .Select(place => people.Find(one => one.order_num == place) ?? new HellBattleRankVO { order_num = place }).ToArray());
        mLblName.Text = ranking.Int("self_order") is > 0 and var own ? $"您的排名：[ffff00]{own}[-]" : "您的排名：未上榜";
    }
}
