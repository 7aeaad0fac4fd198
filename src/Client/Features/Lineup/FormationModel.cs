namespace Sixfold;

/// <summary>
/// The line-up as its screens show it. They send their requests through it and hear of every change from it;
/// heroes and things themselves stay those of <see cref="GlobalModel"/>.
/// </summary>
[ForScripts]
public sealed partial class FormationModel : RemoteModel
{
    /// <summary>What the line-up opens next: 1 orbs, 2 partners, 3 what partners add. Set by whoever opens it.</summary>
    public static int openType;

    /// <summary>1 when the partners open with what they add.</summary>
    public static int partnerOpenType;

    /// <summary>The slot that the player looks at.</summary>
    public FormationItemValue? selectHero;

    public ListCollection? mLineupHeroCollection;

    /// <summary>How attributes have changed, one coloured line for each.</summary>
    public string changeAttribute = "";

    /// <summary>Before a change and after it.</summary>
    public AttributeByHtidValue nowAttribute = new();

    public AttributeByHtidValue newAttribute = new();

    /// <summary>Something was put on or taken off, and nobody has shown yet what that changes.</summary>
    public bool isShowAttributeChange;

    public bool isAfterOneKeyIntensify;

    /// <summary>A place for a partner has opened and was not looked at yet.</summary>
    public bool isNewPartner;

    public bool isNeedShowIntensifyAttribute;

    /// <summary>What the masters of strengthening look at anew: 1 equipment, 2 treasures, 3 both.</summary>
    public int intensifyType = 1;

    /// <summary>Up to which number of open slots the next one opens at which level.</summary>
    static readonly int[] levelsOfSlots = [1, 2, 9, 12, 20, 30];

    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

    public FormationModel() : base(2, ActionResult.Type.ALERT) => RegisterReplies();

    /// <summary>The slots of those who fight; none before a screen has asked for them.</summary>
    public ListCollection? LineupHeroesList => mLineupHeroCollection;

    /// <summary>The view on which the line-up opens, a <see cref="FormationPromoteType"/>.</summary>
    public int FormationOpenType { get; set; }

    /// <summary>The slot on which the line-up opens.</summary>
    public int FormationOpenHPos { get; set; } = 1;

    /// <summary>The lord's level follows the player's: of the others, the line-up opens on the one who has fallen behind most.</summary>
    [NotForScripts]
    public void OpenOnWeakest() => FormationOpenHPos = mGlobalModel.GetLineupHeroes().Where(static hero => hero.is_on != 1).MinBy(static hero => hero.hero_level)?.hpos ?? 1;

    /// <summary>The slot whose equipment was being forged.</summary>
    public int ForgeEquipFormationPos { get; set; }

    public int SelectedHeroTid => selectHero?.hero?.htid ?? 0;

    IEnumerable<FormationItemValue> Slots => mLineupHeroCollection?.Cast<FormationItemValue>() ?? [];

    /// <summary>Lists the slots anew: all open ones, and the one that opens next.</summary>
    public ListCollection GetLineupHeroes()
    {
        mLineupHeroCollection?.Clear();
        var open = mGlobalModel.User.GetLineupHeroCount(-1);
        var slots = new ListCollection(Enumerable.Range(1, open).Select(static hpos => new FormationItemValue { isEmpty = true, hpos = hpos }).ToArray());
        mLineupHeroCollection = slots;
        foreach (var hero in mGlobalModel.GetLineupHeroes())
            if (hero.hpos >= 1 && hero.hpos <= open)
                Fill((FormationItemValue)slots[hero.hpos - 1]!, hero);
        AddLocked(slots, open);
        return slots;
    }

    /// <summary>What a new level opens is added to the slots that are listed; those stay as they are.</summary>
    internal void OpenSlots()
    {
        var open = mGlobalModel.User.GetLineupHeroCount(-1);
        while (mLineupHeroCollection is [.., FormationItemValue { isLock: true } next] slots && next.hpos <= open)
        {
            (next.isLock, next.isEmpty) = (false, true);
            AddLocked(slots, next.hpos);
        }
    }

    /// <summary>The slot that opens next, if there is one.</summary>
    static void AddLocked(ListCollection slots, int open)
    {
        if (open < levelsOfSlots.Length)
            slots.Add(new FormationItemValue { isLock = true, hpos = open + 1, lockLevel = levelsOfSlots[open] });
    }

    void Fill(FormationItemValue slot, HeroValue hero)
    {
        slot.hero = hero;
        slot.isEmpty = false;
        if (slot.hpos == FormationOpenHPos)
        {
            slot.isSelected = true;
            selectHero = slot;
            mGlobalModel.SelectedHero = hero;
            NotifyAnObserver(FormationEventType.UPDATE_SELECTED_HERO);
        }

        mLineupHeroCollection?.UpdateItem(slot);
    }

    public int HPosCompare(object? left, object? right) => ((left as FormationItemValue)?.hpos ?? 0).CompareTo((right as FormationItemValue)?.hpos ?? 0);

    public void UpdateSelected(FormationItemValue? slot)
    {
        if (slot is null || slot == selectHero)
            return;
        if (selectHero is { } before)
        {
            before.isSelected = false;
            mLineupHeroCollection?.UpdateItem(before);
        }

        selectHero = slot;
        mGlobalModel.SelectedHero = slot.hero;
        slot.isSelected = true;
        mLineupHeroCollection?.UpdateItem(slot);
        NotifyAnObserver(FormationEventType.UPDATE_SELECTED_HERO);
    }

    public FormationItemValue? GetFormationItemValueByHtid(int htid) => Slots.FirstOrDefault(slot => slot.hero?.htid == htid);

    public void UpdateLineupHero(HeroValue hero) => SetSlot(hero.hpos, hero, FormationEventType.UPDATE_LINEUP_HERO);

    public void DeleteLineupHero(HeroValue hero) => SetSlot(hero.hpos, null, FormationEventType.DELETE_LINEUP_HERO);

    void SetSlot(int hpos, HeroValue? hero, string eventName)
    {
        if (Slots.FirstOrDefault(slot => slot.hpos == hpos) is not { } slot)
            return;
        slot.hero = hero;
        slot.isEmpty = hero is null;
        if (slot == selectHero)
            mGlobalModel.SelectedHero = hero;
        mLineupHeroCollection?.UpdateItem(slot);
        NotifyAnObserver(eventName, slot);
    }
}
