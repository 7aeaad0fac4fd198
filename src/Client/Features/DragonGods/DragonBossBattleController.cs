/*
 * Drives the screen on which the guild calls a god and fights it. While none is there, the player
 * picks a kind, sees the pearls it needs and calls it with OnCall. The model then announces
 * CALLED, which starts Come, and asks for the god, whose data arrives as BOSS and goes to Take.
 * Come keeps the figure hidden through mIsComing until that data shows an open fight, and then
 * plays the arrival. When the fight is over, the result is shown and AskAgain fetches pearls and
 * god anew.
 */
namespace Sixfold;

/// <summary>Another screen of the guild's gods: one is called by hand, and everybody's blows are seen. Only scripts open it.</summary>
[ForScripts]
[OnTemplate("DragonBossBattle/DragonBossBattleModule")]
public sealed class DragonBossBattleController : BossBattleController
{
    /// <summary>
    /// The times up to shadowArrival are in seconds.
    /// </summary>
    const float beforeArrival = 0.3f;
    const float arrival = 0.3f;
    const float shadowDelay = 0.1f;
    const float shadowArrival = 0.6f;
    const float near = 3;

    [Child("Border")] SceneObject mBorder;
    [Child("Bottom")] SceneObject mBottom;
    [Child("Top")] SceneObject mTop;
    [Child("Boss/Shadow")] Picture mShadow;
    [Child("Kinds")] SceneObject mKinds;
    [Child("Kinds/Time")] Label mLblTime;
    [Child("Kinds/List/Grid")] UIListContent mGridBoss;
    [Child("Kinds/List/Grid")] CentreOnChild mCenter;
    [Child("Kinds/Need")] Sprite mIcon;
    [Child("Kinds/Need/Label")] Label mLblNeed;
    [Child("Kinds/Have")] Sprite mIconHave;
    [Child("Kinds/Have/Label")] Label mLblHave;
    [Child("Kinds/BossMax")] DragonBossBattleMaxCanvas mDragonBossBattleMaxCanvas;
    [Child("HelpPopup")] DragonBossBattleHelp mDragonBossBattleHelp;
    [Child("DragonBossBattleFinish")] DragonBossBattleFinish mFinish;

    /// <summary>One of the kinds, while none is there.</summary>
    XmlBoss? mChosen;
    /// <summary>It has been called, and is not seen yet.</summary>
    bool mIsComing;

    protected override int Kind => DragonBossBattleVO.OfGuild;

    static DragonBossBattleModel Gods => ModelManager.GetModel<DragonBossBattleModel>();

    /// <summary>
    /// Only a battle_status of 1 counts as preparation; anything else shows the time until the god
    /// disappears.
    /// </summary>
    protected override string TimeText(BossBattleVO boss) => (boss as DragonBossBattleVO)?.battle_status == 1 ? "准备时间  {hours}" : "距离龙神消失  {hours}";

    /// <summary>
    /// An id without a hero gives the invitation to call one.
    /// </summary>
    protected override string NameOf(BossBattleVO boss) => XmlModel.Get<XmlHero>(boss.boss_id)?.name ?? "唤龙神";

    protected override void ObserveBoss()
    {
        // A cell without a kind leads to Choose(null), after which OnCall does nothing.
        mCenter.Picked.Add(cell => Choose(cell.Get<DragonBossBattleItemRenderer>()?.Data as XmlBoss));
        mGridBoss.DataProvider = new ListCollection(XmlModel.GetAll<XmlBoss>());
        this.Observe(Gods, DragonBossBattleModel.BOSS, boss => Take(boss));
        // The server refused the question for the god, so the guild's own screen is asked for
        // instead.
        this.Observe(Gods, DragonBossBattleModel.NO_BOSS, _ => ModelManager.GetModel<ArmyGroupModel>().OnOpenSelfFamily());
        this.Observe(Gods, DragonBossBattleModel.CALLED, _ => StartRoutine(Come()));
        this.Observe(Gods, DragonBossBattleModel.TOP_TEN, ShowBest);
        this.Observe(Gods, DragonBossBattleModel.HIT, OnHit);
        this.Observe(Gods, DragonBossBattleModel.OVER, result =>
        {
            mFinish.Data = (BossBattleNormalRewardVO)result!;
            AskAgain();
        });
        // Choosing the same kind again renews the number of pearls owned.
        this.Observe(ModelManager.GetModel<ArmyGroupModel>(), ArmyGroupEventType.GET_DRAGON_LIST, _ => Choose(mChosen));
    }

    protected override void AskAgain()
    {
        ModelManager.GetModel<ArmyGroupModel>().OnGetDragonList();
        Gods.DoGetFamilyBossInfoRequest();
    }

    protected override void CommitData()
    {
        base.CommitData();
        mLblTime.Text = Boss?.time_list ?? "";
        // An open fight is entered without a tap, on each commit that finds open_flag at 1.
        if (Boss is { open_flag: 1 })
            OnClickAttack();
        // Must follow the base call. It can only hide the figure, never show it, so new data
        // cannot reveal the god before its arrival is played.
        Body.Active &= !mIsComing;
    }

    /// <summary>It comes out of the depth, and its shadow after it. Only then is it said how it stands, and it can be attacked.</summary>
    IEnumerator<Wait?> Come()
    {
        mIsComing = true;
        mBorder.Active = mBottom.Active = mTop.Active = Body.Active = false;
        yield return Wait.Seconds(beforeArrival);
        // Looks again every frame, since the god's data comes with a later answer than the call.
        while (Boss is not { open_flag: 1 })
            yield return null;
        // Cleared before Approach shows the figure, so that the next commit doesn't hide it again.
        mIsComing = false;
        // Taken only now that the god is there, so the shadow has the same picture.
        mShadow.Image = Body.Get<Picture>()!.Image;
        Approach(Body, arrival, 0.5f, 1);
        yield return Wait.Seconds(shadowDelay);
        Approach(mShadow.Object, shadowArrival, 0.3f, 0.8f);
        // As long as the shadow's own movement. The bars thus return 0.7 seconds after the figure
        // starts, which itself needs only 0.3.
        yield return Wait.Seconds(shadowArrival);
        mShadow.Object.Active = false;
        mBorder.Active = mBottom.Active = mTop.Active = true;
    }

    static void Approach(SceneObject figure, float time, float fromAlpha, float toAlpha)
    {
        figure.Active = true;
        // Fade takes the target before the start, the other way round than this method.
        Fade.Begin(figure, time, toAlpha, fromAlpha);
        Grow.Begin(figure, time, Vector2.One, new Vector2(near)).Ease = Easing.Out;
    }

    public void OnPrevious() => mCenter.Step(1);

    public void OnNext() => mCenter.Step(-1);

    public void OnHelp() => mDragonBossBattleHelp.Object.Active = true;

    /// <summary>
    /// Choosing a kind and seeing the god exclude each other.
    /// </summary>
    protected override void ShowAway(bool isAway) => (mKinds.Active, Body.Active) = (isAway, !isAway);

    /// <summary>
    /// Null clears the choice but leaves the texts and icons as they were.
    /// </summary>
    void Choose(XmlBoss? kind)
    {
        mChosen = kind;
        if (kind is null)
            return;
        var need = kind.Pearls;
        mIcon.Picture = mIconHave.Picture = GrabPearlModel.PictureOf(need.id);
        mLblNeed.Text = $"X{need.num}";
        // Shows X0 when the list has not come yet or holds no such pearl.
        mLblHave.Text = $"X{ArmyGroupModel.dragonList?.Find(pearl => pearl.id == need.id)?.num ?? 0}";
        mDragonBossBattleMaxCanvas.Data = kind;
    }

    public void OnCall()
    {
        // Nothing is asked unless a kind is chosen and its hero is known.
        if (mChosen is not { } kind || XmlModel.Get<XmlHero>(kind.dragon_id) is not { } hero)
            return;
        var need = kind.Pearls;
        var pearl = XmlModel.Get<XmlResourceBaseCell>(need.id);
        // The call is sent only once the player agrees.
        Alert.Ask($"要花费[00ff00]{need.num}[-]颗{ColorConfig.GetColorStr(pearl?.quality ?? 0)}{pearl?.name}[-]召唤出{ColorConfig.GetColorStr(hero.quality)}{hero.name}[-]吗？",
            () => Gods.DoCallDragonRequest(new ASObject { ["dragon_id"] = kind.dragon_id }));
    }

    /// <summary>
    /// The answer comes as TOP_TEN and is shown by ShowBest.
    /// </summary>
    public override void OnClickDanger() => ShowDanger(Gods.DoGetDragonTopTenRequest);

    public override void OnClickClose() => ModuleManager.Hide(Object, true);
}
