using System.Collections;

namespace Sixfold;

/// <summary>The pages of the bag, as lists of their own.</summary>
public sealed partial class EquipModel
{
    public void DoCopyEquipValue()
    {
        var page = new ItemModelValue { max = GlobalModel.GetUser().max_equip };
        foreach (var piece in mGlobalModel.Equips)
        {
            var copy = new CopyEquipValue();
            copy.copy(piece);
            page.item.Add(copy);
        }

        page.item.Sort(new EquipReverserClass().Compare);
        NotifyAnObserver(EquipEventType.SET_ARM, page);
    }

    public void DoCopyEquipFragmentValue()
    {
        var page = new ItemModelValue { max = GlobalModel.GetUser().max_equip_fragment };
        foreach (var stack in mGlobalModel.EquipFragments)
        {
            var copy = new CopyEquipFragmentValue();
            copy.copy(stack);
            page.item.Add(copy);
        }

        page.item.Sort(new FragmentReverserClass().Compare);
        NotifyAnObserver(EquipEventType.GET_FRAGMENT_LIST, page);
    }

    public void DoCopyEquipDressValue()
    {
        var page = new ItemModelValue { max = GlobalModel.GetUser().max_dress };
        foreach (var dress in mGlobalModel.EquipDresses)
        {
            var copy = new CopyEquipDressValue();
            copy.copy(dress);
            page.item.Add(copy);
        }

        NotifyAnObserver(EquipEventType.GET_DRESS_LIST, page);
    }

    /// <summary>What is worn first, then the best.</summary>
    public sealed class EquipReverserClass : IComparer
    {
        public int Compare(object? x, object? y) => Rank((CopyEquipValue)x!).CompareTo(Rank((CopyEquipValue)y!));

        static (bool, int, int, int) Rank(CopyEquipValue piece)
        {
            var row = XmlModel.Get<XmlItemArm>(piece.item_id);
            return (piece.hpos == 0, -(row?.quality ?? 0), -(row?.qualifications ?? 0), piece.item_id);
        }
    }

    /// <summary>Complete stacks first, then the best, then the largest.</summary>
    public sealed class FragmentReverserClass : IComparer
    {
        public int Compare(object? x, object? y) => Rank((CopyEquipFragmentValue)x!).CompareTo(Rank((CopyEquipFragmentValue)y!));

        static (bool, int, long, int) Rank(CopyEquipFragmentValue stack) => EquipFragmentValueComparer.Rank(stack.item_id, stack.num);
    }
}
