namespace Sixfold;

// Heroes who help from outside: they complete bonds and lend some of their strength.
public sealed partial class FormationModel
{
    internal const int firstPartner = 7;
    internal const int firstExtraPartner = 13;
    const int qualityToHelp = 4;
    const int aptitudeToHelp = 10;

    /// <summary>Which partner slots are open, in the order of their table.</summary>
    public List<FormationStatusValue> mListPartnersPos = [];

    public ListCollection mPartnerHeroCollection = new();
    public ListCollection mExtraPartnerHeroCollection = new();
    public ListCollection mPartnerUnionCollection = new();

    /// <summary>Heroes on the bench whom some bond misses.</summary>
    public ListCollection allPartnersCollection = new();

    /// <summary>Partners who lend the others some of their strength.</summary>
    public List<HeroValue> mListPartnerAttribute = [];

    /// <summary>Makes the slots anew, as open as the server has said; what it has not told of is locked.</summary>
    public void InitPartnerHeroItemData()
    {
        var slots = ListPartnerSlots((slot, row) => slot.isLock = row >= mListPartnersPos.Count || mListPartnersPos[row].value == 0);
        mPartnerHeroCollection = new ListCollection(slots.FindAll(static slot => slot.hpos < firstExtraPartner));
        mExtraPartnerHeroCollection = new ListCollection(slots.FindAll(static slot => slot.hpos >= firstExtraPartner));
    }

    internal static List<FormationItemValue> ListPartnerSlots(Action<FormationItemValue, int> finish) => XmlModel.GetAll<XmlLittleFriend>().Select((row, i) =>
    {
        var slot = new FormationItemValue { hpos = firstPartner + i, lockLevel = row.type, isEmpty = true };
        finish(slot, i);
        return slot;
    }).ToList();

    public ListCollection GetPartnerHerosData() => FillPartners(mPartnerHeroCollection);

    public ListCollection GetExtraPartnerHerosData()
    {
        FillPartners(mExtraPartnerHeroCollection).Sort(FormationPantnerExtraComparer.Instance.Compare);
        return mExtraPartnerHeroCollection;
    }

    ListCollection FillPartners(ListCollection slots)
    {
        var partners = mGlobalModel.GetPartnerHeroes();
        foreach (FormationItemValue slot in slots)
        {
            slot.hero = partners.Find(hero => hero.hpos == slot.hpos);
            slot.isEmpty = slot.hero is null;
            slots.UpdateItem(slot);
        }

        return slots;
    }

    /// <summary>The bonds of everyone who fights but the lord.</summary>
    public ListCollection GetLineUpHerosPartnerData()
    {
        mPartnerUnionCollection.Clear();
        var present = PartnerBonds.BondIds(mGlobalModel.GetLineupAndPartnerHeroes());
        mPartnerUnionCollection = PartnerBonds.List(mGlobalModel.GetLineupHeroes(), present, static hero => HeroHelper.GetHeroUnions(hero, true));
        GetAllPartners();
        return mPartnerUnionCollection;
    }

    public void GetAllPartners()
    {
        allPartnersCollection.Clear();
        var found = new List<HeroValue>();
        var present = mGlobalModel.GetLineupAndPartnerHeroes();
        foreach (FormationPartnerItemValue bonds in mPartnerUnionCollection)
            foreach (var member in bonds.parnerHeadItemData.SelectMany(static group => group))
                if (CheckHavePartnerAtBackupHero(member, found) is { } hero && !present.Exists(other => other.hero_id == hero.hero_id))
                    found.Add(hero);
        allPartnersCollection = new ListCollection(found);
    }

    /// <summary>The furthest hero of that template who sits on the bench; none when the list has one.</summary>
    public HeroValue? CheckHavePartnerAtBackupHero(ParnerHeadItemValue member, List<HeroValue> heroes) =>
        member.hero is not { } template || heroes.Exists(hero => hero.hero_id == template.id) ? null
        : mGlobalModel.GetBackupHeroes().Where(hero => hero.hero_id == template.id).MaxBy(static hero => (hero.relive_level, hero.hero_level));

    public List<HeroValue> GetPartnerAttribute()
    {
        mListPartnerAttribute.Clear();
        mListPartnerAttribute.AddRange(mGlobalModel.Heroes.FindAll(LendsStrength));
        mListPartnerAttribute.ForEach(static hero => hero.isCheckOthers = false);
        return mListPartnerAttribute;
    }

    internal static bool LendsStrength(HeroValue hero) =>
        hero.hpos >= firstPartner && hero.qua >= qualityToHelp && XmlModel.Get<XmlHero>(hero.hero_id)?.qualifications >= aptitudeToHelp;
}
