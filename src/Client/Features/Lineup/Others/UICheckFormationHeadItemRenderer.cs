namespace Sixfold;

/// <summary>One of another player's heroes, or the way to his tactics and collections.</summary>
[ForScripts]
[OnTemplate("CheckFormation/CheckFormationHeadItemRenderer")]
public sealed class UICheckFormationHeadItemRenderer : UIItemRenderer
{
    [Child("Highlight")] SceneObject highlight;
    [Child("IconBg")] Sprite iconBg;
    [Child("Icon")] Sprite icon;
    [Child("Border")] Sprite border;
    [Child("Level")] Label mLblLevel;
    [Child("Awake")] Label mLblAwake;
    [Child("Arms")] Sprite mSprArms;
    [Child("Reincarnation")] HeroStars mStars;
    [Child("Locker")] SceneObject locker;
    [Child("Locker/Open")] Label lockerLabel;
    [Child("Entry")] Sprite mEntry;
    [Child("Entry/Label")] Label mEntryName;

    protected override void CommitData()
    {
        foreach (var part in (Component[])[mLblAwake, mSprArms, mStars, mEntry])
            part.Object.Active = false;
        highlight.Active = locker.Active = false;
        mLblLevel.Text = "";
        HeroHead.Show(null, iconBg, border, icon);
        if (mData is not FormationItemValue entry)
            return;
        highlight.Active = entry.isSelected;
        if (entry.isTactics)
            ShowEntry("icon_yuanli", "阵法", entry.isLockTactics, CheckFormationModel.lockTacticsLevel);
        else if (entry.isStone)
            ShowEntry("head_stone", "符石", entry.isLockStone, CheckFormationModel.lockStoneLevel);
        else if (entry.isCollection)
            ShowEntry("icon_collection", "图鉴", entry.isLockCollection, CheckFormationModel.lockCollectionLevel);
        else if (entry.hero is { } hero)
            ShowHero(hero);
    }

    protected override void OnClick() => eventHandler?.Invoke(FormationEventType.CLICK_HEAD, mData);

    void ShowEntry(string picture, string name, bool isLocked, int level)
    {
        mEntry.Object.Active = true;
        mEntry.Picture = picture;
        mEntryName.Text = name;
        locker.Active = isLocked;
        lockerLabel.Text = $"{level}级开放";
    }

    void ShowHero(HeroValue hero)
    {
        var template = XmlModel.Get<XmlHero>(hero.hero_id);
        HeroHead.Show(template, iconBg, border, icon);
        HeroHead.ShowArms(hero, template, mSprArms);
        HeadLevels.Show(hero, mLblLevel, mLblAwake, mStars);
    }
}
