/*
 * Shows the talent points with their sources and turns crystals into more of them. The choice
 * lives in mSelectItems, which the popup replaces and ShowSelected spreads over the slots.
 * OnChange checks and sends it; OnChanged adjusts the model's tree at once, shows the gain,
 * empties the choice and asks for the tree again. Its arrival leads to Redraw.
 */
namespace Sixfold;

/// <summary>Where points for talents come from. Up to five crystals at a time become points here.</summary>
[ForScripts]
[OnTemplate("SkillTree/SkillTreePointView")]
public sealed class SkillTreePointController : Controller
{
    const int talentPoint = 99931;
    const string rules = "[000000]1.主角皮肤强化最高等级每提升5级，可以获得2点天赋点，并获得2点用结晶转化天赋点数的资格\n2.可以吸收任意5级结晶来获得天赋点，但吸收的点数不能超过转化资格的上限。\n3.皮肤还没有练成的时候，主角每升15级，就算作皮肤的5级。";

    [Child("Top/SumPoint")] Label mSumPoint;
    [Child("Top/PointUse")] Label mPointUse;
    [Child("Top/PointHas")] Label mPointHas;
    [Child("Center/DressGet")] Label mDressGet;
    [Child("Center/DressLevel")] Label mDressLevel;
    [Child("Bottom/GemPoint")] Label mGemPoint;
    [Child("Bottom/Tips")] Label mTips;
    [Children("Bottom/Grid")] UISkillTreeGemMaterialItemRenderer[] mItems = [];

    readonly SkillTreeModel mModel = ModelManager.GetModel<SkillTreeModel>();
    List<TreasureStoneValue> mSelectItems = [];

    /// <summary>
    /// Set at the end of OnStart; SkillTreeController redraws the page on a change of tab only
    /// after that.
    /// </summary>
    public bool IsInit { get; private set; }

    protected override void OnStart()
    {
        this.Observe(mModel, SkillTreeTypeEvent.CHANGE_GEM_POINT_SUCCEED, OnChanged);
        this.Observe(mModel, SkillTreeTypeEvent.OPEN_NATURE_TREE_SUCCEED, _ => Redraw());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => ForgetGone());
        foreach (var item in mItems)
            item.eventHandler = OnClickItem;
        ShowSelected();
        Redraw();
        IsInit = true;
        // Whoever comes back from his costumes sees this page first, and they may have brought points.
        Questions.AskAgain(mModel.DoOpenNatureTree);
    }

    public void OnDesc() => ExplainPopup.Show(rules);

    public void OnDressUpgrade() => ModuleGate.Open(ModuleName.Dress);

    public void Redraw()
    {
        // Unless the tree is there, with at least two numbers of points and three each of costume
        // and crystals, the old texts stay.
        if (mModel.Tree is not { pointdata: [var spent, var all, ..], dressdata: [var level, var ofDress, var mostOfDress, ..], gemdata: [var left, var ofGems, var mostOfGems, ..] })
            return;
        mSumPoint.Text = $"总天赋点: {all}";
        mPointUse.Text = $"已投天赋点: {spent}";
        // Not told by the server but worked out: 30 points with 22 spent leave 8.
        mPointHas.Text = $"可用天赋点: {all - spent}";
        mDressGet.Text = $"皮肤等级获得的天赋点: {ofDress}/{mostOfDress}";
        mDressLevel.Text = $"当前皮肤最高等级: {level}";
        mGemPoint.Text = $"结晶转化的天赋点: {ofGems}/{mostOfGems}";
        mTips.Text = $"剩余结晶可转化天赋点数: {left}";
    }

    /// <summary>
    /// Whichever slot is clicked, the popup gets the whole choice, and its answer replaces all of
    /// it.
    /// </summary>
    void OnClickItem(string type, object? data) => StrengthenMaterialPopup.Show(data as TreasureStoneValue, mSelectItems, chosen =>
    {
        mSelectItems = [.. ((System.Collections.IList)chosen!).Cast<TreasureStoneValue>()];
        ShowSelected();
    }, false);

    void ForgetGone()
    {
        // After a lost answer, chosen crystals that GlobalModel no longer has are dropped, since
        // they can't be sent again. The tree is then asked for anew.
        mSelectItems.RemoveAll(static crystal => ModelManager.GetModel<GlobalModel>().GetTreasureStoneByTID(crystal.etid) is null);
        ShowSelected();
        mModel.DoOpenNatureTree();
    }

    void ShowSelected()
    {
        // Slots beyond the choice get null: with 2 crystals chosen, the third slot and those after
        // it are emptied.
        for (var i = 0; i < mItems.Length; i++)
            mItems[i].Data = mSelectItems.ElementAtOrDefault(i);
    }

    public void OnChange()
    {
        if (mSelectItems.Count == 0)
            LabelAlert.Show("请先选择结晶");
        else if (mModel.Tree?.gemdata is not [var left, ..] || left < mSelectItems.Count)
            LabelAlert.Show("剩余转化次数不足");
        else
            Alert.Ask("转化将吸收选择的结晶，是否确认转化", () => mModel.DoChangeGemPoint(string.Join('|', mSelectItems.Select(static crystal => crystal.etid))), "提示");
    }

    /// <summary>Counts what was asked for: the player may have chosen others since.</summary>
    void OnChanged(object? data)
    {
        // The ids that were sent, joined by |, are counted: "12|15|18" gives 3. Without a string
        // the count is 0.
        var count = (data as string)?.Split('|').Length ?? 0;
        if (mModel.Tree is { pointdata.Count: > 1, gemdata.Count: > 1 } tree)
        {
            // One crystal makes one point. With 5 left, 2 converted and 20 points in all, a count
            // of 3 gives 2, 5 and 23, so Redraw is right before the new tree arrives.
            tree.gemdata[0] -= count;
            tree.gemdata[1] += count;
            tree.pointdata[1] += count;
        }

        RewardPopup.Show([new ResourceValue { bid = ResourceType.ResourceBid, ctype = ResourceType.Resource, id = talentPoint, num = count }], tittle: "本次吸收获得:");
        mSelectItems = [];
        ShowSelected();
        Redraw();
        // Talents that outlive a costume take the first points.
        Questions.AskAgain(mModel.DoOpenNatureTree);
    }
}
