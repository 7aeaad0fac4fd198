namespace Sixfold;

/// <summary>The line-up of another player, as its read-only views show it. Nothing of it gets into the player's own store.</summary>
[ForScripts]
public sealed partial class CheckFormationModel : RemoteModel
{
    // From these levels on the entries of the head list open.
    public static int lockTacticsLevel => ModuleGate.LevelOf(ModuleName.Tactics);
    public static int lockStoneLevel => ModuleGate.LevelOf(ModuleName.Stone);
    public static int lockCollectionLevel => ModuleGate.LevelOf(ModuleName.CollectActivity);

    public CheckFormationValue checkFormationValue = new();

    public FormationItemValue? selectHero;

    public ListCollection mLineupHeroCollection = new();

    public CheckFormationModel() : base(2, ActionResult.Type.ALERT)
    {
        Answer<CheckFormationValue>(11, OnFormation, isOwn: request => IsAwaited(2, 11, request));
        On(31, 12, OnStones, "该玩家还没有开启符石功能");
        On(31, 11, OnTactics, "该玩家还没有开启阵法功能");
        On(36, 6, OnCollection, "玩家还没有开启该功能");
    }

    public HeroValue? MainHero => checkFormationValue.upform.FirstOrDefault();

    public List<HeroValue> GetLineupHeroesByList() => checkFormationValue.upform.FindAll(static hero => hero.is_on is 1 or 2);

    public List<HeroValue> GetPartnerHeroes() => checkFormationValue.parner.FindAll(static hero => hero.is_on == 4);

    public List<EquipValue> GetEquipsByHPos(int hpos) => hpos <= 0 ? [] : checkFormationValue.item.FindAll(item => item.hpos == hpos);

    public List<TreasureValue> GetTreasuresByHPos(int hpos) => hpos <= 0 ? [] : checkFormationValue.treasure.FindAll(item => item.hpos == hpos);

    public List<GenuineValue> GetGenuinesByHPos(int hpos) => hpos <= 0 ? [] : checkFormationValue.energy.FindAll(item => item.hpos == hpos);

    /// <summary>None as long as the stones have not come.</summary>
    public List<StoneValue>? GetStoneByHPos(int hpos) => checkFormationValue.fushi?.FindAll(stone => stone.suit == hpos);

    /// <summary>The strength of the selected hero.</summary>
    public CheckFormationHeroValue? GetCheckHeroValue() =>
        selectHero?.hero is { } hero ? checkFormationValue.heroinfo.Find(info => info.hero_id == hero.hero_id) : null;

    /// <summary>The heads to choose from: heroes by their slots, then tactics and collections.</summary>
    public ListCollection GetLineupHeroes()
    {
        mLineupHeroCollection.Clear();
        selectHero = null;
        var heads = checkFormationValue.upform.Select(static hero => new FormationItemValue { hero = hero, hpos = hero.hpos }).ToArray();
        if (heads.Length > 0)
        {
            selectHero = heads[0];
            selectHero.isSelected = true;
        }

        var level = Math.Min(MainHero?.hero_level ?? 0, GlobalModel.GetUser().level);
        return mLineupHeroCollection = new ListCollection(heads.OrderBy(static head => head.hpos).ToArray())
        {
            new FormationItemValue { isTactics = true, isLockTactics = level < lockTacticsLevel },
            new FormationItemValue { isCollection = true, isLockCollection = level < lockCollectionLevel },
        };
    }

    public void UpdateSelected(FormationItemValue? head)
    {
        if (head is null || head == selectHero)
            return;
        if (selectHero is { } before)
        {
            before.isSelected = false;
            mLineupHeroCollection.UpdateItem(before);
        }

        selectHero = head;
        head.isSelected = true;
        mLineupHeroCollection.UpdateItem(head);
    }

    /// <summary>Shows a record that somebody else has got.</summary>
    public void CheckRoleFormation(CheckFormationValue value)
    {
        Take(value);
        NotifyAnObserver(FormationEventType.CHECK_OTHERS_FORMATION_SUCCEED);
    }

    public static int OpenGenuineCount(int level) => level >= 100 ? FormationModel.orbPlaces : 0;

    /// <summary>How many partners may stand by at a level.</summary>
    public static int LineupPartnerCount(int level) => level switch
    {
        >= 80 => 6,
        >= 60 => 5,
        >= 50 => 4,
        >= 40 => 3,
        >= 30 => 2,
        >= 25 => 1,
        _ => 0,
    };
}
