/*
 * Everything turns on the one thing in mThing. Choose stores it, blocks the buttons and asks with
 * is_start 0; the answer comes back as PREVIEWED, and only then does Preview show the price and
 * free the buttons. OnRecast sends the same request with is_start 1, and its answer, RECAST,
 * empties the slot and shows what came back.
 */
namespace Sixfold;

/// <summary>Makes one thing as it came, and gives back what was spent on it.</summary>
[ForScripts]
public sealed class DragonRecastController : Component
{
    [Child("Slot")] DragonMaterial mSlot;
    [Child("BtnPreview")] Button mPreview;
    [Child("Hint")] SceneObject mHint;
    [Child("Price")] PriceTag mPrice;
    [Child("Recast")] Button mRecast;

    readonly DragonModel mModel = ModelManager.GetModel<DragonModel>();
    RecycledKind mKind = RecycledKind.Heroes;
    object? mThing;

    public void OnRecast() => Ask(1);

    public void OnPreview() => DragonRewardPopupController.Show(RewardCells.ByKind(mModel.Rewards), "[ffd800]重生后，您可获得", true);

    public void OnShop() => ModuleGate.Open(ModuleName.SecretStore);

    public void OnExplain() => ExplainPopup.Show("""
        1.点击“+”进入重铸物选择界面，每次只可选择1个武将、装备或宝物进行重铸。
        2.武将强化等级必须达到2级以上，重铸后返还强化消耗的铜币与经验、进阶的消耗物品，武将恢复为1级，进阶等级为0阶。
        3.装备强化等级必须达到2级以上，重铸后返还所有强化消耗（不返还洗练消耗的铜币），装备恢复为1级。
        4.只可重铸紫色以上品质的宝物，重铸后返还所有强化消耗，包括宝物强化经验和精炼宝物消耗的宝物及铜币，宝物恢复为0级及还原精炼属性。
        5.符石重铸后返还大部分强化和洗练消耗，符石恢复为1级，洗练的属性清空。
        6.每次重铸需要消耗一定量的元宝。
        7.分解铸造过的5星装备，将返还此装备的铸造材料以及消耗铜币。
        """);

    internal void Clear() => Choose(mKind, []);

    protected override void OnStart()
    {
        this.Observe(mModel, DragonModel.PREVIEWED, _ => Preview());
        this.Observe(mModel, DragonModel.RECAST, _ =>
        {
            // Emptying the slot sends no request, so mModel.Rewards still holds this answer when
            // the popup reads it.
            Clear();
            DragonRewardPopupController.Show(RewardCells.ByKind(mModel.Rewards), "[ffd800]重铸完成！成功回收如下资源：", false);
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
        Allow(false);
        mHint.Active = mThing is null;
        if (mThing is null)
            return;
        // Must be set before the answer arrives, because the model adds Item to the rewards then.
        mModel.Item = RecycledKind.Itself(mThing);
        Ask(0);
    }

    /// <summary>
    /// Needs a thing in the slot, since its number is read. IsStart goes to the model as well,
    /// which picks PREVIEWED or RECAST by it when the answer comes.
    /// </summary>
    void Ask(int start)
    {
        mModel.IsStart = start;
        mModel.DoStartRecastRequest(new ASObject { ["type"] = mKind.Type, ["recastid"] = mKind.Number(mThing!), ["is_start"] = start });
    }

    void Preview()
    {
        // The slot may have been emptied while the answer was under way.
        if (mThing is null)
            return;
        Allow(true);
        mPrice.Show(ResourceValue.Gold(mModel.Gold));
    }

    void Allow(bool isKnown)
    {
        mPreview.Usable = mRecast.Usable = mPrice.Object.Active = isKnown;
        mRecast.Beat(isKnown);
    }
}
