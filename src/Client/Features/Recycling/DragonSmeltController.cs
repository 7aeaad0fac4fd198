namespace Sixfold;

/// <summary>Takes several things of a kind apart.</summary>
[ForScripts]
public sealed class DragonSmeltController : Component
{
    /// <summary>From here on the player is asked first.</summary>
    const int precious = 5;

    static readonly (int Quality, string Text)[] ceilings = [(3, "蓝色以下"), (4, "紫色以下"), (5, "橙色以下"), (6, "红色以下"), (int.MaxValue, "无限制"), (2, "绿色以下")];

    [Child("Slots")] SceneObject mSlots;
    [Child("Smelt")] Button mSmelt;
    [Child("Quality")] Button mQuality;

    readonly DragonModel mModel = ModelManager.GetModel<DragonModel>();
    RecycledKind mKind = RecycledKind.All[0];
    List<object> mSelected = [];
    int mCeiling;

    /// <summary>What was chosen by another quality goes out.</summary>
    public void OnQuality()
    {
        Clear();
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
            Alert.Ask(Warning(best), Begin);
        else
            Begin();
    }

    static string Warning(List<object> best)
    {
        var looks = best.Select(static thing => GoodsLook.Of(thing)!).OrderByDescending(static look => look.Quality).ToList();
        var (what, use) = best[0] switch
        {
            HeroValue => ("武将", "多余的武将可用于同名武将的进阶，确定要分解吗?"),
            EquipValue => ("装备", "分解后可获得虎符，是否要分解?"),
            TreasureValue => ("宝物", "分解后可获得精炼宝物的琢玉砂，是否要分解?"),
            _ => ("符石", "5星符石比较稀有，是否要进行分解?"),
        };
        var names = string.Join(',', looks.Take(3).Select(static look => ColorConfig.FormatText(look.Name, ColorConfig.GetColorStr(look.Quality))));
        return $"你要分解的是{ColorConfig.FormatText($"{looks[0].Quality}星", ColorConfig.OrangeString)}{what}\n{names}{(best.Count > 3 ? "等" : "")}\n{use}";
    }

    public void OnExplain() => ExplainPopup.Show("""
        1.分解时，点击“+”选择想要分解的武将、装备、宝物或符石，也可以按颜色一键放入。
        2.蓝色以上的装备才可分解；已进阶的武将和练过的宝物需先重铸。
        3.分解武将可以获得铜币和武魂，并返还升级、情义和势力的大部分消耗。
        4.分解装备可以获得铜币，橙色以上还有虎符，并返还强化、精炼和锻造的材料。
        5.花在锻造上的元宝不返还。
        """);

    internal void Clear() => Choose(mKind, []);

    protected override void OnStart()
    {
        foreach (var slot in mSlots.GetBelow<DragonMaterial>())
            slot.Object.Get<Button>()!.Clicked.Add(() => DragonSelectController.Show(mKind, mSelected, false, Choose));
        mQuality.Text = ceilings[mCeiling].Text;
        this.Observe(mModel, DragonModel.SMELTED, gains =>
        {
            Clear();
            RewardPopup.Show((List<ResourceValue>)gains!, tittle: "本次分解获得：");
        });
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => Clear());
        Clear();
    }

    /// <summary>Beside what is chosen already, the plainest first. Whoever and whatever the line-up needs, and what has grown are left to the player.</summary>
    void Fill(int place)
    {
        var kind = RecycledKind.All[place];
        List<object> chosen = kind == mKind ? mSelected : [];
        var things = chosen.Concat(kind.Owned().Except(chosen).Except(HeroHelper.GetNeededHeroes()).Where(thing => kind.CanSmelt(thing) && !kind.CanRecast(thing) && !IsKept(thing) && RecycledKind.QualityOf(thing) <= ceilings[mCeiling].Quality)
            .OrderBy(RecycledKind.QualityOf)).Take(kind.Most).ToList();
        if (things.Count == 0)
            LabelAlert.Show($"目前没有符合分解条件的{kind.Name}{kind.SmeltRule}");
        Choose(kind, things);
    }

    /// <summary>Locked heroes, gear for which one of those who fight has an empty place, and what was washed: that may be at its first level again.</summary>
    static bool IsKept(object thing)
    {
        var player = ModelManager.GetModel<GlobalModel>();
        bool IsMissing(Func<int, object?> worn) => player.GetLineupHeroes().Exists(hero => worn(hero.hpos) is null);
        return thing switch
        {
            HeroValue hero => hero.isLock != 0,
            StoneValue stone => StoneRules.IsWashed(stone),
            EquipValue piece => piece.WasWashed() || IsMissing(hpos => player.GetEquipsByHPosAndType(hpos, XmlModel.Get<XmlItemArm>(piece.item_id)!.minor_type)),
            TreasureValue treasure => IsMissing(hpos => player.GetTreasureByHPosAndType(hpos, XmlModel.Get<XmlItemTreasure>(treasure.item_id)!.minor_type)),
            _ => false,
        };
    }

    void Choose(RecycledKind kind, List<object> things)
    {
        (mKind, mSelected) = (kind, things);
        foreach (var (slot, index) in mSlots.GetBelow<DragonMaterial>().Select(static (slot, index) => (slot, index)))
            slot.SetData(things.ElementAtOrDefault(index));
        mSmelt.Usable = things.Count > 0;
    }
}
