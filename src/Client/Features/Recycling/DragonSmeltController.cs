namespace Sixfold;

/// <summary>Takes several things of a kind apart.</summary>
[ForScripts]
public sealed class DragonSmeltController : Component
{
    /// <summary>From here on the player is asked first.</summary>
    const int precious = 5;

    static readonly (int Quality, string Text)[] ceilings = [(3, "蓝色以下"), (4, "紫色以下"), (5, "橙色以下"), (2, "绿色以下")];

    [Child("Slots")] SceneObject mSlots;
    [Child("Smelt")] Button mSmelt;
    [Child("Quality")] Button mQuality;

    readonly DragonModel mModel = ModelManager.GetModel<DragonModel>();
    RecycledKind mKind = RecycledKind.All[0];
    List<object> mSelected = [];
    int mCeiling;

    public void OnQuality()
    {
        mCeiling = (mCeiling + 1) % ceilings.Length;
        mQuality.Text = ceilings[mCeiling].Text;
    }

    public void OnHeroes() => Fill(0);

    public void OnEquips() => Fill(1);

    public void OnTreasures() => Fill(2);

    public void OnStones() => Fill(3);

    public void OnShop() => ModuleGate.Open(ModuleName.SecretStore);

    public void OnSmelt()
    {
        void Begin() => mModel.DoStartSmeltRequest(new ASObject { ["type"] = mKind.Type, ["smelt_list"] = mKind.Numbers(mSelected) });
        if (mSelected.FindAll(static thing => RecycledKind.QualityOf(thing) >= precious) is { Count: > 0 } best)
            Alert.Ask($"其中有{string.Join('、', best.Take(3).Select(static thing => GoodsLook.Of(thing)!.Name))}{(best.Count > 3 ? "等" : "")}，比较稀有。\n确定要分解吗？", Begin);
        else
            Begin();
    }

    internal void Clear() => Choose(mKind, []);

    protected override void OnStart()
    {
        foreach (var slot in mSlots.GetBelow<DragonMaterial>())
            slot.Object.Get<Button>()!.Clicked.Add(() => DragonSelectController.Show(mKind, mSelected, false, Choose));
        mQuality.Text = ceilings[mCeiling].Text;
        this.Observe(mModel, DragonModel.SMELTED, gains =>
        {
            Clear();
            RewardPopup.Show((List<ResourceValue>)gains!, tittle: "分解得到：");
        });
        Clear();
    }

    /// <summary>The plainest first. Locked heroes and what has grown are left to the player.</summary>
    void Fill(int place)
    {
        var kind = RecycledKind.All[place];
        var things = kind.Owned().Where(thing => kind.CanSmelt(thing) && !kind.CanRecast(thing) && thing is not HeroValue { isLock: not 0 } && RecycledKind.QualityOf(thing) <= ceilings[mCeiling].Quality)
            .OrderBy(RecycledKind.QualityOf).Take(kind.Most).ToList();
        if (things.Count == 0)
            LabelAlert.Show($"目前没有符合分解条件的{kind.Name}");
        Choose(kind, things);
    }

    void Choose(RecycledKind kind, List<object> things)
    {
        (mKind, mSelected) = (kind, things);
        foreach (var (slot, index) in mSlots.GetBelow<DragonMaterial>().Select(static (slot, index) => (slot, index)))
            slot.SetData(things.ElementAtOrDefault(index));
        mSmelt.Usable = things.Count > 0;
    }
}
