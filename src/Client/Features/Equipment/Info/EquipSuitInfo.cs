/*
 * Shows a suit's name, its pieces and three tiers of bonuses. Show counts the worn pieces while it
 * fills the cells, then passes each tier to Write, lit or faint by that count. A suit without a
 * table row hides the whole block.
 */
namespace Sixfold;

/// <summary>The pieces of a suit, and what two, three and four of them give. What holds is lit.</summary>
[ForScripts]
public sealed class EquipSuitInfo : Component
{
    [Child("Name")] Label mName;
    [Child("Parts")] SceneObject mParts;
    [Children("Parts")] UIEquipSuitItemRender[] mCells = [];
    [Child("Attribute1")] SceneObject mTier1;
    [Child("Attribute2")] SceneObject mTier2;
    [Child("Attribute3")] SceneObject mTier3;

    /// <param name="isOwn">Only the player's own pieces count.</param>
    public void Show(EquipValue piece, int suit, bool isOwn)
    {
        var row = XmlModel.Get<XmlSuit>(suit);
        Object.Active = row is not null;
        if (row is null)
            return;
        mName.Text = row.name;
        var worn = 0;
        // Commas are turned into bars first, so both separate the pieces. The first number of each
        // row is the piece's template.
        var parts = TableText.Rows(row.suit_items.Replace(',', '|'));
        for (var i = 0; i < mCells.Length; i++)
        {
            // Cells left over are hidden. Pieces beyond the last cell would be neither shown nor
            // counted.
            mCells[i].Object.Active = i < parts.Length;
            if (i >= parts.Length)
                continue;
            var id = (int)parts[i][0];
            mCells[i].Data = new EquipValue { item_id = id };
            // Looks for the template at the same hpos as the piece shown. For another player's
            // piece nothing counts, so all tiers stay faint.
            var isWorn = isOwn && ModelManager.GetModel<GlobalModel>().GetEquipsByHPos(piece.hpos, id) is not null;
            mCells[i].HighLight = isWorn;
            worn += isWorn ? 1 : 0;
        }

        mParts.Get<Grid>()?.Place();
        // With three worn, the first two tiers are lit and the third is faint.
        Write(mTier1, row.ast_attr1, worn > 1);
        Write(mTier2, row.ast_attr2, worn > 2);
        Write(mTier3, row.ast_attr3, worn > 3);
    }

    /// <summary>The bonuses stand in two columns.</summary>
    static void Write(SceneObject tier, string bonuses, bool isActive)
    {
        tier.Find<Label>("Title")!.Tint = isActive ? ColorConfig.Black : Palette.Faint;
        List<string> left = [], right = [];
        // Entries with fewer than two numbers or an unknown attribute are left out. The left
        // column gets the next line when both are equal, so five bonuses stand three left and two
        // right.
        foreach (var bonus in TableText.Rows(bonuses))
            if (bonus is [var id, var value, ..] && XmlModel.Get<XmlNumericBaseCell>((int)id) is { } cell)
                (left.Count > right.Count ? right : left).Add($"{cell.display}: +{cell.WriteStored(value)}");
        Write(tier.Find<Label>("Value1")!, left, isActive);
        Write(tier.Find<Label>("Value2")!, right, isActive);
    }

    static void Write(Label label, List<string> lines, bool isActive)
    {
        label.Text = string.Join('\n', lines);
        label.Tint = isActive ? ColorConfig.DarkGreen : Palette.Faint;
    }
}
