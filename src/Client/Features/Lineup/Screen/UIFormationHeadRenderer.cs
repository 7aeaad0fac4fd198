namespace Sixfold;

/// <summary>One slot in the strip of heads: a hero, a place to fill, or the level that opens it.</summary>
[ForScripts]
[OnTemplate("Formation/FormationHeadItemRenderer")]
public sealed class UIFormationHeadRenderer : UIItemRenderer
{
    const string nobody = "touxiangheidi";

    public Sprite highlight;
    public Sprite icon;
    public Sprite border;
    public Sprite iconBg;
    public SceneObject locker;
    public SceneObject partner;

    [Child("Level")] Label mLblLevel;
    [Child("RedDot")] Sprite mSprRedDot;
    [Child("Locker/Open")] Label mLblLocker;
    [Child("Addition")] Sprite mSprAddition;
    [Child("Border/God", Optional = true)] Sprite? mSprGod;
    [Child("Awake")] Label mLblAwake;
    [Child("Reincarnation")] HeroStars mStars;
    [Child("Arms")] Sprite mSprArms;

    protected override void CommitData()
    {
        Clear();
        if (mData is not FormationItemValue slot)
            return;
        Object.Name = $"FormationHead{slot.hpos}";
        highlight.Object.Active = slot.isSelected;
        if (slot.isLock)
        {
            locker.Active = true;
            mLblLocker.Text = $"{slot.lockLevel}级开放";
        }
        else if (slot.isPartner)
            partner.Active = true;
        else if (slot.hero is { } hero)
            ShowHero(slot, hero);
        else
            mSprAddition.Object.Active = true;
    }

    protected override void OnClick() => eventHandler?.Invoke(FormationEventType.CLICK_HEAD, mData);

    /// <summary>Cells are used again: nothing of the last slot stays.</summary>
    void Clear()
    {
        foreach (var part in (Component?[])[highlight, mSprRedDot, mSprAddition, mSprGod, mLblAwake, mStars, mSprArms])
            part?.Object.Active = false;
        locker.Active = partner.Active = false;
        mLblLevel.Text = "";
        HeroHead.Show(null, iconBg, border, icon);
        icon.Picture = nobody;
    }

    void ShowHero(FormationItemValue slot, HeroValue hero)
    {
        var template = XmlModel.Get<XmlHero>(hero.hero_id);
        HeroHead.Show(template, iconBg, border, icon);
        HeroHead.ShowGod(template, mSprGod);
        HeroHead.ShowArms(hero, template, mSprArms);
        HeadLevels.Show(hero, mLblLevel, mLblAwake, mStars);
        mSprRedDot.Object.Active = slot.isEquipRedDot || slot.isLevelUpRedDot || slot.isReliveRedDot || slot.isFriendShipRedDot;
    }
}
