/*
 * Lists what can go into a place, each time as a new sorted collection, so the sorting leaves the
 * order of the store's lists alone.
 */
namespace Sixfold;

// What can be put into a place. Things that another slot wears can be taken from it.
public sealed partial class FormationModel
{
    public ListCollection GetBackupHeroes()
    {
        var heroes = mGlobalModel.GetBackupHeroes();
        // ToArray sorts at once, so whatever this call sets on the heroes reaches the comparer
        // only while it stands first.
        HeroHelper.SetHeroActiveUnionNum(heroes);
        return new(heroes.Order(HeroUnionComparer.Instance).ToArray());
    }

    public ListCollection GetBackupHeroesNoFri() => new(mGlobalModel.GetBackupHeroesNoFri().Order(HeroValueComparer.Instance).ToArray());

    /// <summary>
    /// For slot 3, pieces with hpos 0 or 2 are offered and those with hpos 3 are not.
    /// </summary>
    public ListCollection GetBackupEquips(int hpos, int minorType) =>
        new(mGlobalModel.GetEquipsByMinorType(minorType).Where(item => item.hpos != hpos).Order(EquipUnionComparer.Instance).ToArray());

    public ListCollection GetBackupTreasure(int hpos, int minorType) =>
        new(mGlobalModel.GetTreasuresByMinorType(minorType).Where(item => item.hpos != hpos).Order(TreasureUnionComparer.Instance).ToArray());

    public ListCollection GetBackupGenuines(int hpos) => new(mGlobalModel.GetBackupGenuinesExceptExp(hpos).Order(GenuineValueReverseComparer.Instance).ToArray());
}
