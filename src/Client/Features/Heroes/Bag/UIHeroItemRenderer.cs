namespace Sixfold;

/// <summary>One of the player's heroes, with ways to let him grow. Lists in which heroes are chosen show him too, without them.</summary>
[ForScripts]
[OnTemplate("Hero/HeroItemRenderer")]
public sealed class UIHeroItemRenderer : Cell<HeroValue>
{
    const float faint = 0.35f;

    [Child("Head")] HeroHead mHead;
    [Child("Head/New")] SceneObject mNew;
    [Child("Relive/Label")] Label mRelive;
    [Child("Race")] Sprite mRace;
    [Child("Level")] Label mLevel;
    [Child("Name")] Label mName;
    [Child("Qualification/Label")] Label mQualification;
    [Child("LineupFlag")] SceneObject mLineupFlag;
    [Child("ButtonOperate")] Button mButtonOperate;
    [Child("ButtonRelive")] Button mButtonRelive;
    [Child("Flag")] SceneObject mFlag;
    [Child("Flag2")] SceneObject mFlag2;
    [Child("Lock")] Button mLock;
    [Child("Quality")] HeroStars mQuality;

    protected override void OnStart()
    {
        mButtonOperate.Text = "强化";
        base.OnStart();
    }

    public void OnClickHead() => Tell(HeroEventType.CLICK_HERO);

    protected override void Show(HeroValue hero)
    {
        var template = XmlModel.Get<XmlHero>(hero.hero_id);
        mHead.Show(hero);
        mNew.Active = hero.isNew;
        mRelive.Text = $"+{hero.relive_level}";
        mRace.Picture = $"race_{template?.race_new}";
        mLevel.Text = $"Lv.{hero.hero_level}";
        mName.WriteName(HeroHead.NameOf(hero, template), template?.quality ?? 0);
        mQualification.Text = $"资质: {template?.qualifications}";
        mLineupFlag.Active = hero.is_on is 1 or 2 or 4;
        mFlag.Active = hero.isRevivable && mButtonRelive.Object.Active && HeroHelper.GetRevivable(hero);
        mFlag2.Active = hero.hero_id == GlobalModel.GetUser().hero_id && mButtonOperate.Object.Active && ModelManager.GetModel<GlobalModel>().IsCanEquipDress;
        ShowLock(hero);
        mQuality.Show(hero);
    }

    public void OnOperate() => Tell(GlobalEventType.HERO_STRENGTHEN);

    public void OnClickRelive()
    {
        if (Record is { } hero)
            hero.isRevivable = false;
        mFlag.Active = false;
        Tell(GlobalEventType.HERO_RELIVE);
    }

    public void OnClickLock()
    {
        if (Record is not { } hero)
            return;
        HeroLocks.Set(hero, hero.isLock != 1);
        ShowLock(hero);
        LabelAlert.Show(hero.isLock == 1 ? "锁定成功" : "解锁成功");
    }

    /// <summary>An open lock is only hinted at: most heroes have one.</summary>
    void ShowLock(HeroValue hero)
    {
        mLock.Normal = hero.isLock == 1 ? "lock_h" : "unlock_h";
        mLock.Object.Get<Sprite>()!.Alpha = hero.isLock == 1 ? 1 : faint;
    }

    void Tell(string type) => eventHandler?.Invoke(type, Record);
}
