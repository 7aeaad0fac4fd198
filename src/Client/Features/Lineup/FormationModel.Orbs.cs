/*
 * Makes eight places for orbs and lays the orbs of the selected slot into them.
 * InitGenuineItemData makes the places empty, and GetNowLineUpHeroGenuineData then fills them
 * through Put. Put fills but never empties, so without a new Init the orbs of the former slot
 * would stay.
 */
namespace Sixfold;

// The places for orbs on the selected slot.
public sealed partial class FormationModel
{
    internal const int orbPlaces = 8;

    public ListCollection mHeroGenuineCollection = new();

    public void InitGenuineItemData() => mHeroGenuineCollection = new ListCollection(Enumerable.Range(1, orbPlaces).Select(place =>
    {
        // A place without a row asks for the highest possible level and so counts as locked.
        var level = XmlModel.Get<XmlZhenqiHold>(place)?.need_lv ?? int.MaxValue;
        return new FormationGenuineItemValue { hpos = place, lockLevel = level, isLock = mGlobalModel.User.level < level, isEmpty = true };
    }).ToArray());

    /// <summary>Puts the slot's orbs into the places, which have to be new ones.</summary>
    public ListCollection GetNowLineUpHeroGenuineData()
    {
        Put(mGlobalModel.GetGenuinesByHPos(selectHero?.hpos ?? 0), mHeroGenuineCollection);
        return mHeroGenuineCollection;
    }

    internal static void Put(List<GenuineValue> orbs, ListCollection places)
    {
        foreach (var orb in orbs)
        {
            // Positions count from 1: with eight places, position 8 goes to index 7, while 0 and 9
            // are skipped instead of throwing.
            if (orb.position < 1 || orb.position > places.Count)
                continue;
            var place = (FormationGenuineItemValue)places[orb.position - 1]!;
            place.genuine = orb;
            place.isEmpty = false;
            places.UpdateItem(place);
        }
    }
}
