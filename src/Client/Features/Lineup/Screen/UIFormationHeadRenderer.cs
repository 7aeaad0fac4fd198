/*
 * Draws one slot of the line-up in exactly one of four states: locked, partner, hero or empty.
 * Each commit first clears the cell and then turns on what the state needs, so a new part must be
 * reset in Clear as well. A click hands the slot to the listener.
 */
namespace Sixfold;

/// <summary>One slot in the strip of heads: a hero, a place to fill, or the level that opens it.</summary>
[ForScripts]
[OnTemplate("Formation/FormationHeadItemRenderer")]
public sealed class UIFormationHeadRenderer : UIItemRenderer
{
    public Sprite highlight;
    public SceneObject locker;
    public SceneObject partner;

    [Child("Head")] HeroHead mHead;
    [Child("Level")] Label mLblLevel;
    [Child("RedDot")] Sprite mSprRedDot;
    [Child("Locker/Open")] Label mLblLocker;
    [Child("Addition")] Sprite mSprAddition;
    [Child("Awake")] Label mLblAwake;
    [Child("Reincarnation")] HeroStars mStars;

    protected override void CommitData()
    {
        Clear();
        // Without a slot the cell stays blank, as Clear left it.
        if (mData is not FormationItemValue slot)
            return;
        Object.Name = $"FormationHead{slot.hpos}";
        highlight.Object.Active = slot.isSelected;
        // The order matters: a locked slot shows its lock even if it is also marked as partner or
        // has a hero.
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

    /// <summary>
    /// Sent in every state, also for a locked or empty slot, so the listener has to tell them
    /// apart.
    /// </summary>
    protected override void OnClick() => eventHandler?.Invoke(FormationEventType.CLICK_HEAD, mData);

    /// <summary>Cells are used again: nothing of the last slot stays.</summary>
    void Clear()
    {
        foreach (var part in (Component[])[highlight, mSprRedDot, mSprAddition, mLblAwake, mStars])
            part.Object.Active = false;
        locker.Active = partner.Active = false;
        mLblLevel.Text = "";
        mHead.Show(0);
    }

    void ShowHero(FormationItemValue slot, HeroValue hero)
    {
        mHead.Show(hero);
        HeadLevels.Show(hero, mLblLevel, mLblAwake, mStars);
        mSprRedDot.Object.Active = slot.isEquipRedDot || slot.isLevelUpRedDot || slot.isReliveRedDot || slot.isFriendShipRedDot;
    }
}
