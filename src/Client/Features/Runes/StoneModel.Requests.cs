namespace Sixfold;

public sealed partial class StoneModel
{
    /// <param name="hpos">Slot of the hero who gets it; what is in its socket comes out.</param>
    public void DoInsertStone(int hpos, int tid) => Send(7, new ASObject { ["suit"] = hpos, ["etid"] = tid });

    public void DoDropStone(int tid) => Send(17, new ASObject { ["etid"] = tid });

    public void DoSmeltStone(int tid1, int tid2, int tid3) => Send(8, new ASObject { ["etid1"] = tid1, ["etid2"] = tid2, ["etid3"] = tid3 });

    public void DoMultiSmeltStone(int quality) => Send(9, new ASObject { ["quality"] = quality });

    /// <param name="lockArg">Numbers of the attributes that stay, one after the other.</param>
    public void DoRefineStone(string lockArg, int tid) => Send(13, new ASObject { ["lock"] = lockArg, ["etid"] = tid });

    /// <param name="tidStr">The stones that it eats, joined by commas.</param>
    public void DoUpStoneLevel(int tid, string tidStr) => Send(18, new ASObject { ["etid"] = tid, ["istr"] = tidStr });

    /// <param name="tid">One stone, or 0 for those of the list.</param>
    public void DoDecomStone(int tid, string tidStr) => Send(19, new ASObject { ["etid"] = tid, ["istr"] = tidStr });

    /// <param name="wtype">A row of <see cref="XmlFushiWish"/>.</param>
    /// <param name="proc">How many washes that is.</param>
    public void DoWashStone(int tid, int line, int wtype, int proc) => Send(20, new ASObject { ["etid"] = tid, ["line"] = line, ["wtype"] = wtype, ["proc"] = proc });

    /// <param name="od">1 keeps what was washed, 0 what was there before.</param>
    public void DoReplaceStoneWash(int tid, int od, int line) => Send(21, new ASObject { ["etid"] = tid, ["od"] = od, ["line"] = line });

    public void DoChangeStonePropery(int etid1, int etid2) => Send(22, new ASObject { ["etid1"] = etid1, ["etid2"] = etid2 });

    public void DoResetStonePropery(int etid, int line) => Send(23, new ASObject { ["etid"] = etid, ["line"] = line });

    public void DoGetStoneBd() => Ask(24);

    /// <param name="istr">"number:count|" for each.</param>
    public void DoSellStone(string istr) => Send(5, new ASObject { ["bid"] = ResourceType.StoneBid, ["istr"] = istr }, of: 3);
}
