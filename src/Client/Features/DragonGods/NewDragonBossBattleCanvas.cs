namespace Sixfold;

/// <summary>A god that is there: how it stands, and who else is.</summary>
[ForScripts]
[OnTemplate("NewDragonBossBattle/NewDragonBossBattleModule", "God")]
public sealed class NewDragonBossBattleCanvas : Cell<DragonBossBattleVO>
{
    [Child("Boss/Body")] Picture mBoss;
    [Child("Name")] Label mLblHPName;
    [Child("Progress")] Bar mProgress;
    [Child("Progress/Label")] Label mLblBossHP;
    [Child("Pearls")] Sprite mIcon;
    [Child("Pearls/Need")] Label mLblNeed;
    [Child("Pearls/Have")] Label mLblHave;
    [Child("Title")] Label mLblTiitle;
    [Child("Heads")] Grid mGrid;

    /// <summary>Shows what their fall brings.</summary>
    internal Action<List<NewDragonBossData>>? Rewards { get; set; }

    static NewDragonBossBattleModel Model => ModelManager.GetModel<NewDragonBossBattleModel>();

    ASObject Request => new() { ["dragon_id"] = Record?.boss_id ?? 0 };

    protected override void OnStart()
    {
        foreach (var head in mGrid.Object.GetBelow<NewDragonHeadItemRenderer>(true))
            head.eventHandler = static (_, god) => Model.DoGetFamilyBossInfoRequest(new ASObject { ["dragon_id"] = ((NewDragonBossData)god!).draid });
        base.OnStart();
    }

    protected override void Show(DragonBossBattleVO god)
    {
        if (XmlModel.Get<XmlHero>(god.boss_id) is not { } hero)
            return;
        mBoss.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        mLblHPName.Text = ColorConfig.GetColorStr(hero.quality) + hero.name;
        mProgress.Value = (float)god.boss_hp / Math.Max(god.max_boss_hp, 1);
        mLblBossHP.Text = $"{StringHelper.Short(god.boss_hp)}/{StringHelper.Short(god.max_boss_hp)}";
        ShowPearls(god);
        var alive = god.listBoss.FindAll(static one => one.alive == 1);
        mLblTiitle.Text = $"军团当前已存在龙神({alive.Count}/{god.listBoss.Count})";
        mGrid.Object.GetBelow<NewDragonHeadItemRenderer>(true).ShowEach(alive);
        mGrid.Place();
    }

    public void OnAttack() => Model.DoBeginFamilyDragonFightRequest(Request);

    public void OnDanger() => Model.DoGetDragonTopTenRequest(Request);

    public void OnReward() => Rewards?.Invoke(Record?.listBoss ?? []);

    /// <summary>What the guild has of those that it wants the next time.</summary>
    void ShowPearls(DragonBossBattleVO god)
    {
        if (XmlBoss.Of(god.boss_id) is not { } row)
            return;
        mIcon.Picture = GrabPearlModel.PictureOf(row.Pearls.id);
        mLblNeed.Text = $"X{row.Pearls.num}";
        mLblHave.Text = $"现有（{god.listBoss.Find(one => one.draid == god.boss_id)?.num ?? 0})";
    }
}
