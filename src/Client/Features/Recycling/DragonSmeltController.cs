/*
 * Gathers things of one kind in the slots and sends them off to be taken apart. They get there by
 * hand, through DragonSelectController, or by Fill, which picks them by the quality limit; both
 * ways end in Choose, which alone replaces mKind and mSelected and redraws the page. OnSmelt asks
 * the player where something of value is at stake and then sends the request. The answer, SMELTED,
 * empties the slots and shows the gains.
 */
namespace Sixfold;

/// <summary>Takes several things of a kind apart.</summary>
[ForScripts]
public sealed class DragonSmeltController : Component
{
    /// <summary>From here on the player is asked first.</summary>
    const int precious = 5;

    /// <summary>In the order of the menu.</summary>
    static readonly (int Quality, string Text, Colour Tint)[] ceilings =
    [
        (int.MaxValue, "无限制", Colour.White),
        (2, "绿色以下", new(153, 207, 92)),
        (3, "蓝色以下", new(115, 186, 224)),
        (4, "紫色以下", new(135, 99, 204)),
        (5, "橙色以下", new(245, 135, 61)),
        (6, "红色以下", new(237, 10, 10)),
    ];

    [Child("Slots")] SceneObject mSlots;
    [Child("Smelt")] Button mSmelt;
    [Child("Quality")] Button mQuality;
    [Child("Quality")] Sprite mQualityFace;
    [Child("Menu")] SceneObject mMenu;
    [Child("Menu/Grid")] SceneObject mMenuButtons;
    [Child("BtnMutiAdd")] Button mAgain;
    [Child("Desc")] SceneObject mTrainedHeroes;

    readonly DragonModel mModel = ModelManager.GetModel<DragonModel>();
    RecycledKind mKind = RecycledKind.Heroes;
    List<object> mSelected = [];
    /// <summary>
    /// An index into ceilings, not a quality: 2 stands for the entry whose highest quality is 3.
    /// </summary>
    int mCeiling = 2;

    public void OnQuality() => mMenu.Active = true;

    public void OnMenuClosed() => mMenu.Active = false;

    public void OnHeroes() => Fill(RecycledKind.Heroes);

    public void OnEquips() => Fill(RecycledKind.Equips);

    public void OnTreasures() => Fill(RecycledKind.Treasures);

    public void OnStones() => Fill(RecycledKind.Stones);

    /// <summary>Whichever were filled in last.</summary>
    public void OnMutiAdd() => Fill(mKind);

    public void OnShop() => ModuleGate.Open(ModuleName.SecretStore);

    public void OnSmelt()
    {
        // Reads mKind and mSelected when it runs, which is after the player has agreed if there
        // was a question.
        void Begin() => mModel.DoStartSmeltRequest(new ASObject { ["type"] = mKind.Type, ["smelt_list"] = mKind.Numbers(mSelected) });
        // The question is built from its end: each further warning is put in front of what is
        // there, and the plain closing question is added just when nothing came before. A locked
        // hero of quality 5 gets the lock line and then the text of Warning; a locked one of
        // quality 4 gets the lock line and "是否确定分解？".
        var question = mSelected.FindAll(static thing => RecycledKind.QualityOf(thing) >= precious) is { Count: > 0 } best ? Warning(best) : "";
        if (mSelected.Exists(WasWashed))
            question = $"其中有洗练过的{mKind.Name}，\n洗练的属性会一起消失。\n{(question.Length > 0 ? question : "是否确定分解？")}";
        if (mSelected.Exists(static thing => thing is HeroValue { isLock: not 0 }))
            question = $"其中有已锁定的武将。\n{(question.Length > 0 ? question : "是否确定分解？")}";
        if (question.Length > 0)
            Alert.Ask(question, Begin, "提示");
        else
            Begin();
    }

    static bool WasWashed(object thing) => thing is EquipValue piece ? piece.WasWashed() : thing is StoneValue stone && StoneRules.IsWashed(stone);

    /// <summary>
    /// Needs at least one thing, all of one kind, as the first one decides the wording for all. The
    /// highest quality among them is the one named.
    /// </summary>
    static string Warning(List<object> best)
    {
        var looks = best.ConvertAll(static thing => GoodsLook.Of(thing)!);
        var most = looks.Max(static look => look.Quality);
        var (what, use) = best[0] switch
        {
            HeroValue => ("武将", "多余的武将可用于同名武将的进阶，确定要分解吗?"),
            EquipValue => ("装备", "分解后可获得虎符，是否要分解?"),
            TreasureValue => ("宝物", "分解后可获得精炼5星宝物的琢玉砂，是否要分解?"),
            _ => ("", $"{most}星符石比较稀有，是否要进行分解?"),
        };
        // Stones have no word of their own here, so their sentence stands alone, without the list
        // of names.
        if (what.Length == 0)
            return use;
        var names = string.Concat(looks.Select(static look => ColorConfig.FormatText($"[{look.Name}]", ColorConfig.GetColorStr(look.Quality)) + ","));
        return $"你要分解的是{ColorConfig.FormatText($"{most}星", ColorConfig.GetColorStr(most))}{what}\n{names}\n{use}";
    }

    public void OnExplain() => ExplainPopup.Show("""
        1.分解时，点击“+”选择想要分解的武将、装备。
        2.蓝色以上的装备才可分解；已进阶的武将和练过的宝物需先重铸。
        3.分解武将可以获得铜币和武魂，若武将已升级情义值或势力，则会返还大部分已消耗的食物和合纵魂、连横魂。
        4.分解装备可以获得铜币和虎符，若装备已精炼或锻造，则会返还大部分已消耗的装备精炼石和锻造材料。
        5.重铸时，点击“+”进入选择界面后，可以在上方切换选择重铸的武将、装备、宝物、皮肤。
        6.重铸可以将武将、装备、宝物、皮肤重置为初始1级状态，返还大部分已消耗的资源。其中武将进阶消耗的武将数量会全额返还。
        """);

    /// <summary>Heroes come first whenever the page opens.</summary>
    internal void Open() => Choose(RecycledKind.Heroes, []);

    /// <summary>
    /// Empties the slots but keeps the kind, so the next tap on a slot opens the same tab.
    /// </summary>
    void Clear() => Choose(mKind, []);

    protected override void OnStart()
    {
        // Every slot opens the same selection with all that is chosen so far, and Choose takes the
        // whole new list, not a single place.
        foreach (var slot in mSlots.GetBelow<DragonMaterial>())
            slot.Object.Get<Button>()!.Clicked.Add(() => DragonSelectController.Show(mKind, mSelected, false, Choose));
        // Buttons and ceilings are matched by position, so the grid may not hold more buttons than
        // there are ceilings.
        foreach (var (index, button) in mMenuButtons.GetBelow<Button>().Index())
        {
            button.Text = ceilings[index].Text;
            button.Object.Get<Sprite>()!.Tint = ceilings[index].Tint;
            button.Clicked.Add(() => Limit(index));
        }

        // Writes text and colour of the starting limit on the button, which nothing else does
        // before the player uses the menu.
        Limit(mCeiling);
        this.Observe(mModel, DragonModel.SMELTED, gains =>
        {
            Clear();
            RewardPopup.Show((List<ResourceValue>)gains!, tittle: "[ffd800]本次分解获得：");
        });
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => Clear());
        Open();
    }

    /// <summary>What was chosen by another quality goes out.</summary>
    void Limit(int ceiling)
    {
        Clear();
        OnMenuClosed();
        mCeiling = ceiling;
        (mQuality.Text, mQualityFace.Tint) = (ceilings[ceiling].Text, ceilings[ceiling].Tint);
    }

    /// <summary>Beside what is chosen already, the plainest first. Whoever and whatever the line-up needs, and what has grown are left to the player.</summary>
    void Fill(RecycledKind kind)
    {
        // What is chosen already stays only if the kind is the same. It is put in front and not
        // tested again, so things picked by hand remain even if IsKept would hold them back.
        List<object> chosen = kind == mKind ? mSelected : [];
        // Sorting covers the added things alone, and Take cuts the joined list: if Most is 5 and
        // two are chosen, up to three of the lowest WorthOf follow.
        var things = chosen.Concat(kind.Owned().Except(chosen).Except(HeroHelper.GetNeededHeroes()).Except(NeededStones()).Where(thing => kind.CanSmelt(thing) && !IsKept(thing) && RecycledKind.QualityOf(thing) <= ceilings[mCeiling].Quality)
            .OrderBy(RecycledKind.WorthOf)).Take(kind.Most).ToList();
        if (things.Count == 0)
            LabelAlert.Show($"目前没有符合分解条件的{kind.Name}{kind.SmeltRule}");
        Choose(kind, things);
    }

    /// <summary>The best of those in store, as many as those who fight have empty sockets for.</summary>
    static IEnumerable<StoneValue> NeededStones()
    {
        // Counted for each minor_type: with six in the line-up and four such stones in use (suit
        // above 0), the first two by Rank among those with suit 0 are held back. If as many or
        // more are in use, Take gets zero or less and yields none.
        var player = ModelManager.GetModel<GlobalModel>();
        var fighters = player.GetLineupHeroes().Count;
        return player.Stones.GroupBy(static stone => XmlModel.Get<XmlFushi>(stone.item_id)?.minor_type)
            .SelectMany(same => same.Where(static stone => stone.suit == 0).OrderBy(StoneValueComparer.Rank).Take(fighters - same.Count(static stone => stone.suit > 0)));
    }

    /// <summary>Locked heroes, gear for which one of those who fight has an empty place, and all that has grown or was washed.</summary>
    static bool IsKept(object thing)
    {
        var player = ModelManager.GetModel<GlobalModel>();
        // True as soon as one hero of the line-up has nothing in that place. Every piece of that
        // type is then held back, not just as many as are missing.
        bool IsMissing(Func<int, object?> worn) => player.GetLineupHeroes().Exists(hero => worn(hero.hpos) is null);
        return thing switch
        {
            HeroValue hero => hero.isLock != 0 || !hero.IsUntouched(),
            StoneValue stone => stone.level > 1 || StoneRules.IsWashed(stone),
            EquipValue piece => piece.WasWashed() || RecycledKind.CanGiveBack(piece) || IsMissing(hpos => player.GetEquipsByHPosAndType(hpos, XmlModel.Get<XmlItemArm>(piece.item_id)!.minor_type)),
            TreasureValue treasure => IsMissing(hpos => player.GetTreasureByHPosAndType(hpos, XmlModel.Get<XmlItemTreasure>(treasure.item_id)!.minor_type)),
            _ => false,
        };
    }

    void Choose(RecycledKind kind, List<object> things)
    {
        (mKind, mSelected) = (kind, things);
        // Past the end of the list ElementAtOrDefault gives null, which empties the slot. With two
        // things chosen, the third slot and those after it show the sign again.
        foreach (var (index, slot) in mSlots.GetBelow<DragonMaterial>().Index())
            slot.SetData(things.ElementAtOrDefault(index));
        mSmelt.Usable = things.Count > 0;
        mSmelt.Beat(things.Count > 0);
        mTrainedHeroes.Active = kind == RecycledKind.Heroes;
        // Filling in the last kind again is offered for heroes and equipment only.
        mAgain.Usable = kind == RecycledKind.Heroes || kind == RecycledKind.Equips;
    }
}
