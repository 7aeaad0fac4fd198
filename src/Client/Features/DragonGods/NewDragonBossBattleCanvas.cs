/*
 * Draws the god in view from one DragonBossBattleVO: body, life bar, pearls and the heads of the
 * living gods. Touches on its buttons leave through onTrigger, which NewDragonBossBattleController
 * sets. A touched head goes straight to the model instead, and the model's answer comes back here
 * as new data.
 */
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

    static NewDragonBossBattleModel Model => ModelManager.GetModel<NewDragonBossBattleModel>();

    protected override void OnStart()
    {
        // The handlers sit on the renderers themselves, and Show later only gives these renderers
        // new records. A head passes its NewDragonBossData, and its draid becomes the "dragon_id"
        // that the model remembers and asks about.
        foreach (var head in mGrid.Object.GetBelow<NewDragonHeadItemRenderer>(true))
            head.eventHandler = static (_, god) => Model.DoGetFamilyBossInfoRequest(new ASObject { ["dragon_id"] = ((NewDragonBossData)god!).draid });
        base.OnStart();
    }

    protected override void Show(DragonBossBattleVO god)
    {
        // Without a hero row nothing is redrawn, so the previous god's picture and numbers stay.
        if (XmlModel.Get<XmlHero>(god.boss_id) is not { } hero)
            return;
        mBoss.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        mLblHPName.Text = ColorConfig.GetColorStr(hero.quality) + hero.name;
        // The divisor is at least 1, so a maximum of 0 cannot divide by zero. With 300 of 1200
        // left the bar stands at 0.25.
        mProgress.Value = (float)god.boss_hp / Math.Max(god.max_boss_hp, 1);
        mLblBossHP.Text = $"{StringHelper.Short(god.boss_hp)}/{StringHelper.Short(god.max_boss_hp)}";
        ShowPearls(god);
        // The heads show the living gods, while the title counts them against all kinds: two alive
        // of five reads 2/5.
        var alive = god.listBoss.FindAll(static one => one.alive == 1);
        mLblTiitle.Text = $"军团当前已存在龙神({alive.Count}/{god.listBoss.Count})";
        mGrid.Object.GetBelow<NewDragonHeadItemRenderer>(true).ShowEach(alive);
        mGrid.Place();
    }

    /// <summary>
    /// Sends a request object and not the record, because the controller hands it on to the model
    /// as it is. Without a record the id is 0.
    /// </summary>
    public void OnAttack() => onTrigger?.Invoke(NewDragonBossBattlEventType.CLICK_ATTACK, new ASObject { ["dragon_id"] = Record?.boss_id ?? 0 });

    public void OnDanger() => onTrigger?.Invoke(NewDragonBossBattlEventType.CLICK_DANGER, Record);

    public void OnReward() => onTrigger?.Invoke(NewDragonBossBattlEventType.CLICK_REWARD, Record);

    /// <summary>These two can also be touched while none is there.</summary>
    public void OnAdd() => onTrigger?.Invoke(NewDragonBossBattlEventType.CLICK_ADD, Record);

    public void OnHelp() => onTrigger?.Invoke(NewDragonBossBattlEventType.CLICK_HELP, null);

    /// <summary>What the guild has of those that it wants the next time.</summary>
    void ShowPearls(DragonBossBattleVO god)
    {
        if (XmlBoss.Of(god.boss_id) is not { } row)
            return;
        mIcon.Picture = GrabPearlModel.PictureOf(row.Pearls.id);
        mLblNeed.Text = $"X{row.Pearls.num}";
        // The guild's stock is found in the list by the hero's id; a god that is not in the list
        // counts as 0 pearls.
        mLblHave.Text = $"现有（{god.listBoss.Find(one => one.draid == god.boss_id)?.num ?? 0})";
    }
}
