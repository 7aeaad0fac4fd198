/*
 * Drives the lower part of a boss's screen from the BossBattleVO that the screen hands over.
 * CommitData draws the whole state and starts a routine that counts both waits down; between two
 * such records, events from the model change the same object and redraw what they touch. Clicks
 * send requests or show an alert, and the view changes when the answer comes back as an event.
 * ObserveBoss, RevivalPrice and the click handlers are virtual, so a subclass can serve another
 * boss with the same view.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>The lower part of a boss's screen: how the player stands, and what he can do.</summary>
[ForScripts]
public class BossBattleAttack : DataView<BossBattleVO>
{
    const int songSilver = 5000;
    const int song = 5;
    /// <summary>
    /// Added for each revival since the last record, up to highestPrice: with a reset_proc of 5000
    /// the prices run 5000, 7000, 9000, 10000 and then stay there.
    /// </summary>
    const int priceStep = 2000;
    const int highestPrice = 10000;

    [Child("Buff")] public Label lblBuff;
    [Child("DangerDesc")] public Label lblDangerDesc;
    [Child("Rank")] public Label lblRank;
    [Child("BtnAutoAttack/Normal")] public Label lblAutoNormal;
    [Child("BtnAutoAttack/Select")] public Label lblAutoSelect;
    [Child("BtnBuffS")] public Button btnBuffS;
    [Child("BtnBuffG")] public Button btnBuffG;
    [Child("BtnAttack")] public Button btnAttack;
    [Child("BtnAutoAttack")] public Button btnAutoAttack;
    [Child("BtnRevive")] public Button btnRevive;
    [Child("Silver")] PriceTag mSilver;
    [Child("Gold")] PriceTag mGold;
    [Child("BtnBuffS/Time")] Label mLblBtnBuffS;
    [Child("Revival")] PriceTag mRevival;

    /// <summary>Since the boss was last asked for.</summary>
    int mReviveNum;

    protected static BossBattleModel Model => ModelManager.GetModel<BossBattleModel>();

    /// <summary>
    /// Without a record the comparison with null gives false, so nobody counts as dead before the
    /// first answer.
    /// </summary>
    protected bool IsDead => mData?.cold_time > 0;

    protected bool IsAutomatic => mData?.auto_attack == 1;

    /// <summary>
    /// The silver button sends kind 1 and the gold button kind 2.
    /// </summary>
    protected static ASObject Song(int kind) => new() { ["proc_type"] = kind };

    protected override void OnStart()
    {
        ObserveBoss();
        base.OnStart();
    }

    protected virtual void ObserveBoss()
    {
        this.Observe(Model, BossBattleEventType.INSPIR_PROC_RESULT, OnInspired);
        this.Observe(Model, BossBattleEventType.DEC_COLD_RESULT, OnRevived);
        this.Observe(Model, BossBattleEventType.AUTO_ATTACK_RESULT, _ => SetAutomatic(1));
        this.Observe(Model, BossBattleEventType.STOP_AUTO_ATTACK_RESULT, _ => SetAutomatic(0));
    }

    /// <summary>The waits go on before the player has a look at them.</summary>
    public override void InvalidNow() => CommitData();

    protected override void CommitData()
    {
        if (mData is not { } boss)
            return;
        // The new reset_proc is already the price of the next revival, so steps counted since the
        // previous record must not be added to it again.
        mReviveNum = 0;
        ShowCourage();
        lblDangerDesc.Text = $"已攻击[3cfd00]{boss.self_hurt.ElementAtOrDefault(0)}[-]次,共造成伤害[3cfd00]{StringHelper.Short(boss.self_hurt.ElementAtOrDefault(1))}({Share(boss)}%)[-]";
        lblRank.Text = $"伤害排名：[3cfd00]{boss.self_hurt.ElementAtOrDefault(2)}[-]";
        foreach (var price in boss.consume)
            if (price.type == 1)
                mSilver.Show(ResourceValue.Silver(price.num));
            else
                mGold.Show(ResourceValue.Gold(price.num));
        mRevival.Object.Active = boss.reset_proc > 0;
        mRevival.Show(RevivalPrice(boss, 0));
        SetAutomatic(boss.auto_attack);
        CountDown();
    }

    /// <param name="revivals">Since the boss was last asked for.</param>
    protected virtual ResourceValue RevivalPrice(BossBattleVO boss, int revivals) =>
        ResourceValue.Silver(Math.Min(boss.reset_proc + (priceStep * revivals), highestPrice));

    void ShowCourage() => lblBuff.Text = $"伤害加成：[3cfd00]{mData!.ht_add}%[-]";

    /// <summary>Whoever has done anything has done a hundredth of a percent.</summary>
    static string Share(BossBattleVO boss)
    {
        var done = boss.self_hurt.ElementAtOrDefault(1);
        // 250 of 1000 gives 25.00. 5 of 1000000 is 0.0005 percent and rounds to 0, which the next
        // line lifts to 0.01. The factor 100m keeps the division decimal, and a maximum of 0 is
        // never divided by.
        var share = boss.max_boss_hp > 0 ? Math.Abs(Math.Round(done * 100m / boss.max_boss_hp, 2)) : 0;
        return (share == 0 && done != 0 ? 0.01m : share).ToString("0.00", CultureInfo.InvariantCulture);
    }

    void CountDown()
    {
        // A routine left over from before would take its own second off the same waits, and they
        // would run out too fast.
        StopRoutines();
        ShowWaits();
        StartRoutine(Count(mData!));
    }

    IEnumerator<Wait?> Count(BossBattleVO boss)
    {
        // Runs until both waits are over, each stopping at 0 for itself: 3 and 1 become 2 and 0, 1
        // and 0, then 0 and 0. The values are read from the record on each turn, so a revival in
        // between takes effect at once.
        while (boss.cold_time > 0 || boss.inspire_time > 0)
        {
            yield return Wait.Seconds(1);
            (boss.cold_time, boss.inspire_time) = (Math.Max(boss.cold_time - 1, 0), Math.Max(boss.inspire_time - 1, 0));
            ShowWaits();
        }
    }

    void ShowWaits()
    {
        btnAttack.Text = IsDead ? Clock(mData!.cold_time) : "攻击";
        // Dimmed but not made unusable, since OnClickAttack has an alert for the dead.
        btnAttack.IsDim = IsDead;
        btnRevive.Usable = IsDead;
        // Without a price there is none left, as the server will say.
        btnRevive.IsDim = mData!.reset_proc == 0 || !CostText.CanPay(RevivalPrice(mData, mReviveNum));
        btnBuffS.Usable = mData.inspire_time < 1;
        mLblBtnBuffS.Text = mData.inspire_time < 1 ? "" : Clock(mData.inspire_time);
    }

    /// <summary>Hours are not told.</summary>
    static string Clock(int seconds) => $"{seconds / 60 % 60:00}:{seconds % 60:00}";

    protected void SetAutomatic(int isOn)
    {
        // Written back into the record so that IsAutomatic agrees with the labels when the change
        // comes from an event and not from a new record.
        mData?.auto_attack = isOn;
        lblAutoSelect.Object.Active = isOn == 1;
        lblAutoNormal.Object.Active = isOn != 1;
    }

    protected void OnInspired(object? data)
    {
        if (mData is null || data is not ASObject result)
            return;
        // The wait applies whether the song was heard or not; the bonus below needs a success.
        // CountDown must start afresh, as the old routine has ended if both waits were at 0.
        mData.inspire_time = result.Int("coldtime");
        if (result.Int("suc_flag") == 1)
            mData.ht_add += song;
        ShowCourage();
        CountDown();
    }

    protected void OnRevived(object? data)
    {
        if (mData is null)
            return;
        // Raises the price shown by one step until the next record brings the server's own;
        // reset_proc itself stays untouched.
        mReviveNum++;
        mData.cold_time = 0;
        ShowWaits();
        mRevival.Show(RevivalPrice(mData, mReviveNum));
    }

    /// <summary>Only the other boss can be attacked without end.</summary>
    public virtual void OnClickAuto()
    {
    }

    public virtual void OnClickAttack()
    {
        if (IsDead)
            LabelAlert.Show("主人您已阵亡，请等候复活时间");
        else
            Model.DoAttackBossRequest();
    }

    public virtual void OnClickRevive() => Model.DoDecColdRequest();

    public virtual void OnClickBuffS()
    {
        if (GlobalModel.GetUser().silver < songSilver)
            ItemAlert.Show(ItemAlert.SILVER, 0);
        else
            Model.DoInspirProcRequest(Song(1));
    }

    public virtual void OnClickBuffG() => Model.DoInspirProcRequest(Song(2));
}
