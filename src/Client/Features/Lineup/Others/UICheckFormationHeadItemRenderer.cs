/*
 * Draws one cell of the head list: a hero with his levels, or an entry for tactics, stones or
 * collection with its lock. CommitData first clears the cell, then picks one kind by the entry's
 * flags and leaves the drawing to ShowEntry or ShowHero. A click passes the data on to the list's
 * handler, which decides what to open.
 */
namespace Sixfold;

/// <summary>One of another player's heroes, or the way to his tactics and collections.</summary>
[ForScripts]
[OnTemplate("CheckFormation/CheckFormationHeadItemRenderer")]
public sealed class UICheckFormationHeadItemRenderer : UIItemRenderer
{
    [Child("Highlight")] SceneObject highlight;
    [Child("Head")] HeroHead mHead;
    [Child("Level")] Label mLblLevel;
    [Child("Awake")] Label mLblAwake;
    [Child("Reincarnation")] HeroStars mStars;
    [Child("Locker")] SceneObject locker;
    [Child("Locker/Open")] Label lockerLabel;
    [Child("Entry")] Sprite mEntry;
    [Child("Entry/Label")] Label mEntryName;

    protected override void CommitData()
    {
        // All parts are reset before the data is looked at, so a cell given new or no data keeps
        // nothing of its last entry.
        foreach (var part in (Component[])[mLblAwake, mStars, mEntry])
            part.Object.Active = false;
        highlight.Active = locker.Active = false;
        mLblLevel.Text = "";
        mHead.Show(0);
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
        // The text is written for open entries too, but it lies below the locker and is hidden
        // with it. Level 30 gives "30级开放".
        lockerLabel.Text = $"{level}级开放";
    }

    void ShowHero(HeroValue hero)
    {
        mHead.Show(hero);
        HeadLevels.Show(hero, mLblLevel, mLblAwake, mStars);
    }
}
