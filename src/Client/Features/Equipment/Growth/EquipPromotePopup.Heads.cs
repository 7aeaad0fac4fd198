namespace Sixfold;

// The wearer and his pieces; a touch on one lets it grow.
public sealed partial class EquipPromotePopup
{
    void ShowHeads()
    {
        var slot = mData switch { EquipValue piece => piece.hpos, TreasureValue treasure => treasure.hpos, _ => 0 };
        var heads = new ListCollection();
        if (Player.GetHeroByHPos(slot) is { } hero)
            heads.Add(hero);
        foreach (var piece in PiecesOf(slot))
            heads.Add(new EquipPromoteItemValue { equip = piece, isSelected = NumberOf(piece) == NumberOf(mData) });
        heads.Sort(IsTreasure ? TreasurePromoteComparer.Instance.Compare : EquipPromoteComparer.Instance.Compare);
        mListContent.DataProvider = heads;
    }

    /// <summary>What nobody wears stands alone.</summary>
    IEnumerable<object> PiecesOf(int slot) => slot < 1 ? mData is null ? [] : [mData]
        : IsTreasure ? Player.GetTreasuresByHPos(slot) : Player.GetEquipsByHPos(slot);

    static int NumberOf(object? thing) => thing switch { EquipValue piece => piece.etid, TreasureValue treasure => treasure.etid, _ => 0 };

    void Choose(object? piece)
    {
        if (piece is not (EquipValue or TreasureValue) || NumberOf(piece) == NumberOf(mData))
            return;
        // Everything can be looked at where it is strengthened; the other pages ask as their tabs do.
        if ((int)mOpenType % ways != 0 && !GrowthGate.MayShow(mOpenType, piece))
            return;
        mData = piece;
        ShowHeads();
        Feed(Object.Find(pages[(int)mOpenType]));
    }

    /// <summary>The piece on show may have turned into another one, which took its place. Its page knows that already.</summary>
    void OnGrown(int etid)
    {
        if (mData is EquipValue former && Player.GetEquipByTID(former.etid) is null && Player.GetEquipByTID(etid) is { } successor)
            mData = successor;
        ShowHeads();
    }
}
