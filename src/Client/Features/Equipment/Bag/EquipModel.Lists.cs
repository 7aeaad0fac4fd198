/*
 * Builds the pages that the bag shows. Each DoCopy method turns the stored records of the global
 * model into copies, sorts them where an order is given, and sends them with the room for such
 * things as one ItemModelValue. Screens thus tick and sort objects of their own, and the stored
 * lists keep their order.
 */
namespace Sixfold;

/// <summary>The pages of the bag, as lists of their own.</summary>
public sealed partial class EquipModel
{
    public void DoCopyEquipValue() => Tell(EquipEventType.SET_ARM, GlobalModel.GetUser().max_equip,
        Copies<EquipValue, CopyEquipValue>(mGlobalModel.Equips, static (piece, copy) => copy.copy(piece)).Order(new EquipReverserClass()));

    public void DoCopyEquipFragmentValue() => Tell(EquipEventType.GET_FRAGMENT_LIST, GlobalModel.GetUser().max_equip_fragment,
        Copies<EquipFragmentValue, CopyEquipFragmentValue>(mGlobalModel.EquipFragments, static (stack, copy) => copy.copy(stack)).Order(new FragmentReverserClass()));

    /// <summary>
    /// Costumes are not sorted here; they come in the order in which the global model holds them.
    /// </summary>
    public void DoCopyEquipDressValue() => Tell(EquipEventType.GET_DRESS_LIST, GlobalModel.GetUser().max_dress,
        Copies<EquipDressValue, CopyEquipDressValue>(mGlobalModel.EquipDresses, static (dress, copy) => copy.copy(dress)));

    /// <summary>
    /// Lazy: no copy exists until somebody walks through the result, and a second walk would make
    /// new ones.
    /// </summary>
    static IEnumerable<TCopy> Copies<T, TCopy>(List<T> things, Action<T, TCopy> fill) where TCopy : new() => things.Select(thing =>
    {
        var copy = new TCopy();
        fill(thing, copy);
        return copy;
    });

    /// <summary>
    /// ToArray does the copying and sorting once, here, so the page holds fixed objects and not a
    /// query.
    /// </summary>
    void Tell(string listed, int most, IEnumerable<EquipItemValue> things) =>
        NotifyAnObserver(listed, new ItemModelValue { max = most, item = new ListCollection(things.ToArray()) });

    /// <summary>What is worn first, then the best.</summary>
    public sealed class EquipReverserClass : RankComparer<CopyEquipValue, (bool, int, int, int)>
    {
        public override (bool, int, int, int) Rank(CopyEquipValue piece)
        {
            var row = XmlModel.Get<XmlItemArm>(piece.item_id);
            // A worn piece of quality 3 gives (false, -3, ...) and precedes an unworn one of
            // quality 5, (true, -5, ...). A piece without a table row counts as quality 0.
            return (piece.hpos == 0, -(row?.quality ?? 0), -(row?.qualifications ?? 0), piece.item_id);
        }
    }

    /// <summary>Complete stacks first, then the best, then the largest.</summary>
    public sealed class FragmentReverserClass : RankComparer<CopyEquipFragmentValue, (bool, int, long, int)>
    {
        public override (bool, int, long, int) Rank(CopyEquipFragmentValue stack) => EquipFragmentValueComparer.Rank(stack.item_id, stack.num);
    }
}
