/*
 * Builds the lists of partners, bonds and orbs from checkFormationValue. InitPartnerHeroItemData
 * makes fresh slots and splits them at firstExtraPartner; it has to run again before another
 * line-up is shown, since KeepFilled removes empty slots for good. InitGenuineItemData makes the
 * orb places that GetNowLineUpHeroGenuineData then fills for the selected hero.
 */
namespace Sixfold;

// Partners and orbs of the line-up that is looked at. No place is locked here.
public sealed partial class CheckFormationModel
{
    public ListCollection mPartnerHeroCollection = new();
    public ListCollection mExtraPartnerHeroCollection = new();
    public ListCollection mPartnerUnionCollection = new();
    public ListCollection mHeroGenuineCollection = new();
    public List<HeroValue> mListPartnerAttribute = [];

    public void InitPartnerHeroItemData()
    {
        var slots = FormationModel.ListPartnerSlots(static (slot, _) => slot.isCheckOthers = true);
        mPartnerHeroCollection = new ListCollection(slots.FindAll(static slot => slot.hpos < FormationModel.firstExtraPartner));
        mExtraPartnerHeroCollection = new ListCollection(slots.FindAll(static slot => slot.hpos >= FormationModel.firstExtraPartner));
    }

    /// <summary>Only slots with somebody in them stay.</summary>
    public ListCollection GetPartnerHerosData() => KeepFilled(mPartnerHeroCollection);

    public ListCollection GetExtraPartnerHerosData() => KeepFilled(mExtraPartnerHeroCollection);

    ListCollection KeepFilled(ListCollection slots)
    {
        var partners = GetPartnerHeroes();
        // ToArray makes a copy to walk through, as Remove changes the collection inside the loop.
        foreach (var slot in slots.Cast<FormationItemValue>().ToArray())
        {
            slot.hero = partners.Find(hero => hero.hpos == slot.hpos);
            slot.isEmpty = slot.hero is null;
            if (slot.isEmpty)
                slots.Remove(slot);
            else
                slots.UpdateItem(slot);
        }

        return slots;
    }

    /// <summary>The bonds of everyone who fights but the lord.</summary>
    public ListCollection GetLineUpHerosPartnerData()
    {
        mPartnerUnionCollection.Clear();
        var heroes = GetLineupHeroesByList();
        // Only those who fight are listed, but the partners' ids count as present as well, as they
        // do in CheckUnion.
        mPartnerUnionCollection = PartnerBonds.List(heroes, PartnerBonds.BondIds(heroes.Concat(GetPartnerHeroes())), static hero => HeroHelper.GetHeroUnions(hero, true));
        // The number of active bonds is the server's, not counted from the list. A hero without an
        // entry in heroinfo gets 0.
        foreach (FormationPartnerItemValue bonds in mPartnerUnionCollection)
            bonds.nowAcitveUnions = checkFormationValue.heroinfo.FindLast(info => info.hero_id == bonds.hero!.hero_id)?.union_info.Count ?? 0;
        return mPartnerUnionCollection;
    }

    public List<HeroValue> GetPartnerAttribute()
    {
        // The same list is emptied and filled at each call, so whoever keeps it sees it change.
        mListPartnerAttribute.Clear();
        mListPartnerAttribute.AddRange(GetPartnerHeroes().FindAll(FormationModel.LendsStrength));
        mListPartnerAttribute.ForEach(static hero => hero.isCheckOthers = true);
        return mListPartnerAttribute;
    }

    /// <summary>
    /// Places are numbered from 1; one without a row in XmlZhenqiHold gets level 0.
    /// </summary>
    public void InitGenuineItemData() => mHeroGenuineCollection = new ListCollection(Enumerable.Range(1, FormationModel.orbPlaces).Select(static place =>
        new FormationGenuineItemValue { hpos = place, lockLevel = XmlModel.Get<XmlZhenqiHold>(place)?.need_lv ?? 0, isCheckOhters = true }).ToArray());

    public ListCollection GetNowLineUpHeroGenuineData()
    {
        // With nobody selected the slot is 0, for which GetGenuinesByHPos gives an empty list.
        FormationModel.Put(GetGenuinesByHPos(selectHero?.hpos ?? 0), mHeroGenuineCollection);
        return mHeroGenuineCollection;
    }
}
