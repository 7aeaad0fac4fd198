/*
 * Fills the sockets with a hero's stones and shows what they give together. ShowStones goes first,
 * because ShowSuits reads the stones back from the parts, while ShowAttributes works from the list
 * or the hero's slot. Parts, lights, tips and levels share one index, the socket number less one.
 * The attribute lines in mAttributes are kept and used again for the next hero.
 */
namespace Sixfold;

// What is in the sockets, and what it gives.
public sealed partial class StoneInsertController
{
    [Children("Top/Stone/Parts")] UIStonePart[] mStoneParts = [];
    [Children("Top/Stone/Lights")] UIAnimation[] mStoneLights = [];
    [Children("Top/Stone/Tips")] Sprite[] mStoneTips = [];
    [Children("Top/Stone/Levels")] StoneSocketText[] mStoneLevels = [];
    [Child("Top/Attribute/Value")] Label mSuitAttribute;
    [Child("Bottom/ScrollView")] ScrollView mAttributeScroll;
    [Child("Bottom/ScrollView/Grid")] Grid mAttributeGrid;
    [Child("Bottom/Tips")] Label mAttributeTips;

    readonly List<Label> mAttributes = [];

    void ShowStones(List<StoneValue> stones)
    {
        for (var socket = 1; socket <= mStoneParts.Length; socket++)
        {
            // The first stone whose minor_type is the socket's number wins. A stone without a row
            // matches no socket, and where nothing matches both stone and row are null.
            var (stone, row) = stones.Select(static stone => (stone, row: XmlModel.Get<XmlFushi>(stone.item_id))).FirstOrDefault(entry => entry.row?.minor_type == socket);
            mStoneParts[socket - 1].Put(stone, row);
            mStoneLevels[socket - 1].Show(stone, row, mModel.GetStoneWashPercent(stone));
            mStoneTips[socket - 1].Object.Active = row is null && !IsCheckOthers;
            mStoneTips[socket - 1].Picture = row is null && mModel.GetStoneByTypeWithoutOnEquip(socket) > 0 ? "add" : "add_c";
            // Put out here and lit again by ShowSuits, so that a suit that is gone does not go on
            // glowing.
            mStoneLights[socket - 1].Object.Active = false;
        }

        ShowSuits();
        ShowAttributes(stones);
    }

    void ShowSuits()
    {
        List<string> texts = [];
        // The row is there for certain: a stone is put into a part only after its row has matched
        // the socket.
        foreach (var suit in mStoneParts.Where(static part => part.value is not null).GroupBy(static part => XmlModel.Get<XmlFushi>(part.value!.item_id)!.suit))
            if (suit.Count() >= 2 && XmlModel.Get<XmlFushiSet>(suit.Key) is { } row)
                Light(suit, ReadSuit(row, suit.Count(), texts));
        mSuitAttribute.Text = texts.Count > 0 ? string.Join('\n', texts) : "当前没有套装加成";
    }

    /// <summary>Adds what so many stones reach, and tells the largest number that was asked for.</summary>
    static int ReadSuit(XmlFushiSet row, int count, List<string> texts)
    {
        // If a suit has bonuses at 2, 4 and 6, five stones add the texts for 2 and 4, and 4 is
        // returned; 0 means that none was reached.
        var reached = 0;
        foreach (var (bonus, text) in TableText.Rows(row.suit).Zip(row.suit_desc.Split('|')))
            if (bonus.Length > 2 && count >= bonus[0])
            {
                reached = Math.Max(reached, (int)bonus[0]);
                texts.Add($"[ffffff]{row.name}({bonus[0]}) [ffea00]{text}[-]");
            }

        return reached;
    }

    void Light(IEnumerable<UIStonePart> parts, int reached)
    {
        // The colour follows the number of stones worn, the number of lights the bonus reached:
        // five worn with 4 reached light the first four parts in effect3_. With 0 reached, all
        // parts of the suit are lit.
        var colour = parts.Count() switch
        {
            >= 6 => "effect1_",
            >= 4 => "effect3_",
            _ => "effect2_",
        };
        foreach (var part in reached > 0 ? parts.Take(reached) : parts)
        {
            var light = mStoneLights[Array.IndexOf(mStoneParts, part)];
            light.Object.Active = true;
            light.prefix = colour;
            light.RebuildSpriteList();
            // All in step, so that they are drawn together.
            light.ResetToBeginning();
        }
    }

    void ShowAttributes(List<StoneValue> stones)
    {
        // ChangeHero has set mHero before this runs. Another player's sum is made from the given
        // stones, the player's own from the slot alone.
        var sum = IsCheckOthers ? new StoneCalculator(XmlModel.GetInstance()).CalculateAttribute(mHero!.hpos, stones) : StoneHelper.CalculateAttribute(mHero!.hpos);
        var shown = 0;
        foreach (var (attribute, amount) in sum)
            if (XmlModel.Get<XmlNumericBaseCell>(attribute) is { } cell && AttributeLine(shown) is { } line)
            {
                line.Text = StoneText.NameOf(cell) + ":";
                line.Object.Find<Label>("Value")!.Text = "+" + cell.Write(amount);
                line.Object.Active = true;
                shown++;
            }

        foreach (var rest in mAttributes.Skip(shown))
            rest.Object.Active = false;
        // Placed before measuring, so that the scroll view takes in the lines just shown or
        // hidden.
        mAttributeGrid.Place();
        mAttributeScroll.MeasureAgain();
        mAttributeScroll.Reset();
        mAttributeTips.Object.Active = stones.Count == 0;
        if (IsCheckOthers)
            mAttributeTips.Text = "还没有镶嵌符石";
    }

    Label? AttributeLine(int index)
    {
        // Makes a line only when the index is the next free one. If that fails the result is null,
        // and the caller skips the attribute without counting it.
        if (index == mAttributes.Count && AssetManager.Instace.LoadAtModule("StoneAttributeRender", ModuleName.Stone)?.Make(mAttributeGrid.Object).Get<Label>() is { } made)
            mAttributes.Add(made);
        return mAttributes.ElementAtOrDefault(index);
    }
}
