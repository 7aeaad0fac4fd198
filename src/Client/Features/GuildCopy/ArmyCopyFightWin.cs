/*
 * Shows one boss before the fight and sells attempts and inspiration for gold. The boss comes from
 * the cell's record, but the counters come from the model's boss list, so ShowAttempts can run
 * alone after a purchase. A new boss list goes through OnBosses, which replaces the record and may
 * end the visit. The window doesn't close itself: it sends COPY_FIGHT_CLOSE and leaves that to the
 * listener.
 */
namespace Sixfold;

/// <summary>A boss before the fight: his health, what may lie about there, and what gold adds.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopyFightWin")]
public sealed class ArmyCopyFightWin : Cell<FamilyBpBossListVO>
{
    [Child("Head")] HeroHead mHead;
    [Child("Name")] Label eliteName;
    [Child("Progress")] Bar progress;
    [Child("Progress/Label")] Label progressLabel;
    [Child("Drops")] Grid mDrops;
    [Child("InspirLabel")] Label inspirLabel;
    [Child("InspirPrice")] PriceTag inspirGold;
    [Child("FightNumLabel")] Label fightNumLabel;
    [Child("FightNumPrice")] PriceTag fightNumGold;

    static ArmyGroupModel Model => ModelManager.GetModel<ArmyGroupModel>();

    static GetFamilyBpBossListVO Bosses => Model.FamilyBpBossList;

    static XmlVip? Vip => XmlModel.Get<XmlVip>(GlobalModel.GetUser().vip_lv);

    protected override void OnStart()
    {
        this.Observe(Model, ArmyGroupEventType.FUBEN_INSPIR_PROC_SUCCESS, _ => ShowAttempts());
        this.Observe(Model, ArmyGroupEventType.FUBEN_BUY_PROC_SUCCESS, _ => ShowAttempts());
        this.Observe(Model, ArmyGroupEventType.OPEN_FAMILY_FUBEN_SUCCESS, _ => OnBosses());
        base.OnStart();
    }

    protected override void Show(FamilyBpBossListVO stage)
    {
        if (XmlModel.Get<XmlBpDungeon>(stage.fuben_id) is not { } row)
            return;
        mHead.Show(row.hero_id);
        eliteName.Text = row.name;
        // The cast keeps the fraction, so 250 of 1000 gives 0.25, and Math.Max prevents a division
        // by 0.
        progress.Value = (float)stage.hp / Math.Max(stage.maxhp, 1);
        progressLabel.Text = $"{StringHelper.Short(stage.hp)}/{StringHelper.Short(stage.maxhp)}";
        RewardCells.Fill(mDrops, RewardCells.ByNumber(ResourceValue.ParseAll(row.mission_rewards)));
        ShowAttempts();
    }

    void ShowAttempts()
    {
        inspirLabel.Text = $"鼓舞+{Bosses.ht_add}%";
        fightNumLabel.Text = $"剩余次数：{Bosses.fightnum}";
        ShowPrice(inspirGold, new ExtraAttempts(Vip?.bpgw_time ?? 0, Vip?.bpgw_cost).Price(Bosses.inspir_proc));
        ShowPrice(fightNumGold, Price(Vip?.bpfb_cost, Bosses.buy_proc));
    }

    static void ShowPrice(PriceTag tag, int price)
    {
        tag.Object.Active = price > 0;
        tag.Show(ResourceValue.Gold(price));
    }

    /// <summary>0 when no more is sold.</summary>
    static int Price(string? prices, int bought) =>
        prices?.Split('|').ElementAtOrDefault(bought)?.Split(',') is [_, var price, ..] && int.TryParse(price, out var gold) ? gold : 0;

    void OnBosses()
    {
        // The old record is matched by its id; if the new list doesn't have it, the window stays
        // as it is.
        if (Array.Find(Bosses.fblist, stage => stage.fuben_id == Record?.fuben_id) is not { } stage)
            return;
        Data = stage;
        // With a new week the way to him is closed again.
        if (stage is { hp: > 0, opend: not 0 })
            return;
        LabelAlert.Show(stage.hp > 0 ? "新的首领来了，请从头打起" : "Boss已被击杀，请前往下一关副本");
        eventHandler?.Invoke(ArmyGroupEventType.COPY_FIGHT_CLOSE, null);
    }

    public void OnFight()
    {
        // Without an attempt left the fight button leads to the purchase instead.
        if (Bosses.fightnum > 0 && Record is { } stage)
            Model.DoBeginFamilyFubenFight(stage.fuben_id);
        else
            OnFightNum();
    }

    public void OnFightNum()
    {
        // Another attempt is sold only when none is left, up to the VIP level's limit: with a
        // limit of 3, the player is refused once buy_proc is 3.
        if (Bosses.fightnum > 0)
            LabelAlert.Show("请先使用完挑战次数");
        else if (Bosses.buy_proc >= Vip?.bpfb_time)
            LabelAlert.Show("挑战次数已用完" + UserText.OfHigherVip("（可以提升VIP等级增加挑战次数）"));
        else
            Alert.Ask($"是否花费{Price(Vip?.bpfb_cost, Bosses.buy_proc)}元宝购买一次挑战次数？", Model.DoFubenBuyProc);
    }

    public void OnInspir()
    {
        // Unlike attempts, inspiration can be bought at any time below its limit. The number
        // already bought picks the next price.
        if (Bosses.inspir_proc >= Vip?.bpgw_time)
            LabelAlert.Show("鼓舞次数已达到上限" + UserText.OfHigherVip("（可以提升VIP等级增加鼓舞次数）"));
        else
            Alert.Ask($"是否花费{Price(Vip?.bpgw_cost, Bosses.inspir_proc)}元宝进行一次鼓舞（伤害+5%）？", Model.DoFubenInspirProc);
    }

    public void OnClose() => eventHandler?.Invoke(ArmyGroupEventType.COPY_FIGHT_CLOSE, null);
}
