namespace Sixfold;

/// <summary>Another screen of the guild's gods: one is called by hand, and everybody's blows are seen. Only scripts open it.</summary>
[ForScripts]
[OnTemplate("DragonBossBattle/DragonBossBattleModule")]
public sealed class DragonBossBattleController : BossBattleController
{
    const float arrival = 0.3f;
    const float near = 3;

    [Child("Kinds")] SceneObject mKinds;
    [Child("Kinds/List/Grid")] UIListContent mGridBoss;
    [Child("Kinds/List/Grid")] CentreOnChild mCenter;
    [Child("Kinds/Pearls")] Sprite mIcon;
    [Child("Kinds/Pearls/Label")] Label mLblNeed;
    [Child("Kinds/BossMax")] DragonBossBattleMaxCanvas mDragonBossBattleMaxCanvas;
    [Child("HelpPopup")] DragonBossBattleHelp mDragonBossBattleHelp;
    [Child("DragonBossBattleFinish")] DragonBossBattleFinish mFinish;

    /// <summary>One of the kinds, while none is there.</summary>
    XmlBoss? mChosen;
    bool mIsCalled;

    protected override int Kind => DragonBossBattleVO.OfGuild;

    static DragonBossBattleModel Gods => ModelManager.GetModel<DragonBossBattleModel>();

    protected override string NameOf(BossBattleVO boss) => XmlModel.Get<XmlHero>(boss.boss_id)?.name ?? "唤龙神";

    protected override void ObserveBoss()
    {
        mCenter.Picked.Add(cell => Choose(cell.Get<DragonBossBattleItemRenderer>()?.Data as XmlBoss));
        mGridBoss.DataProvider = new ListCollection(XmlModel.GetAll<XmlBoss>());
        this.Observe(Gods, DragonBossBattleModel.BOSS, boss => Take(boss));
        this.Observe(Gods, DragonBossBattleModel.CALLED, _ => mIsCalled = true);
        this.Observe(Gods, DragonBossBattleModel.TOP_TEN, ShowBest);
        this.Observe(Gods, DragonBossBattleModel.HIT, OnHit);
        this.Observe(Gods, DragonBossBattleModel.OVER, result =>
        {
            mFinish.Data = (BossBattleNormalRewardVO)result!;
            AskAgain();
        });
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
        if (Boss is not { open_flag: 1 })
            return;
        OnClickAttack();
        if (mIsCalled)
            Grow.Begin(Body, arrival, Vector2.One, new Vector2(near)).Ease = Easing.Out;
        mIsCalled = false;
    }

    public void OnPrevious() => mCenter.Step(1);

    public void OnNext() => mCenter.Step(-1);

    public void OnHelp() => mDragonBossBattleHelp.Object.Active = true;

    protected override void ShowAway(bool isAway) => (mKinds.Active, Body.Active) = (isAway, !isAway);

    void Choose(XmlBoss? kind)
    {
        mChosen = kind;
        if (kind is null)
            return;
        var need = ResourceValue.ParseAll(kind.ballneed)[0];
        mIcon.Picture = GrabPearlModel.PictureOf(need.id);
        mLblNeed.Text = $"{ArmyGroupModel.dragonList?.Find(pearl => pearl.id == need.id)?.num ?? 0}/{need.num}";
        mDragonBossBattleMaxCanvas.Data = kind;
    }

    public void OnCall()
    {
        if (mChosen is not { } kind || XmlModel.Get<XmlHero>(kind.dragon_id) is not { } hero)
            return;
        var need = ResourceValue.ParseAll(kind.ballneed)[0];
        var pearl = XmlModel.Get<XmlResourceBaseCell>(need.id);
        Alert.Ask($"要花费[00ff00]{need.num}[-]颗{ColorConfig.GetColorStr(pearl?.quality ?? 0)}{pearl?.name}[-]召唤出{ColorConfig.GetColorStr(hero.quality)}{hero.name}[-]吗？",
            () => Gods.DoCallDragonRequest(new ASObject { ["dragon_id"] = kind.dragon_id }));
    }

    public override void OnClickDanger() => ShowDanger(Gods.DoGetDragonTopTenRequest);

    public override void OnClickClose() => ModuleManager.Hide(Object, true);
}
