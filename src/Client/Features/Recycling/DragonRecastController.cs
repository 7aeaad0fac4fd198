namespace Sixfold;

/// <summary>Makes one thing as it came, and gives back what was spent on it.</summary>
[ForScripts]
public sealed class DragonRecastController : Component
{
    [Child("Slot")] DragonMaterial mSlot;
    [Child("Returns")] ScrollView mReturns;
    [Child("Returns/Back")] Grid mBack;
    [Child("Hint")] SceneObject mHint;
    [Child("Price")] PriceTag mPrice;
    [Child("Recast")] Button mRecast;

    readonly DragonModel mModel = ModelManager.GetModel<DragonModel>();
    RecycledKind mKind = RecycledKind.All[0];
    object? mThing;

    public void OnRecast() => Ask(1);

    public void OnExplain() => ExplainPopup.Show("""
        1.点击“+”进入选择界面，每次只可选择1个武将、装备、宝物、符石或皮肤进行重铸。
        2.武将恢复为1级，进阶、情义、势力和觉醒的消耗大多返还，觉醒技洗练的消耗不返还。
        3.装备恢复为1级，强化、精炼和锻造的消耗大多返还，洗练的属性保留。
        4.宝物恢复为0级，吃掉的经验、精炼和升华的消耗大多返还，镶嵌的结晶回到背包。
        5.每次重铸需要消耗一定量的元宝。
        """);

    internal void Clear() => Choose(mKind, []);

    protected override void OnStart()
    {
        this.Observe(mModel, DragonModel.PREVIEWED, _ => Preview());
        this.Observe(mModel, DragonModel.RECAST, _ =>
        {
            Clear();
            RewardPopup.Show(mModel.Rewards, tittle: "重铸完成！成功回收如下资源：");
        });
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => Clear());
        Clear();
    }

    public void OnSlot() => DragonSelectController.Show(mKind, mThing is null ? [] : [mThing], true, Choose);

    /// <summary>Until it is known what comes back, nothing can be done with it.</summary>
    void Choose(RecycledKind kind, List<object> things)
    {
        (mKind, mThing) = (kind, things.FirstOrDefault());
        mSlot.SetData(mThing);
        mRecast.Usable = mPrice.Object.Active = mReturns.Object.Active = false;
        mHint.Active = true;
        if (mThing is null)
            return;
        mModel.Item = RecycledKind.Itself(mThing);
        Ask(0);
    }

    void Ask(int start)
    {
        mModel.IsStart = start;
        mModel.DoStartRecastRequest(new ASObject { ["type"] = mKind.Type, ["recastid"] = mKind.Number(mThing!), ["is_start"] = start });
    }

    void Preview()
    {
        if (mThing is null)
            return;
        mHint.Active = false;
        mRecast.Usable = mPrice.Object.Active = mReturns.Object.Active = true;
        RewardCells.Fill(mBack, RewardCells.ByKind(mModel.Rewards));
        mReturns.MeasureAgain();
        mReturns.Reset();
        mPrice.Show(ResourceValue.Gold(mModel.Gold));
    }
}
