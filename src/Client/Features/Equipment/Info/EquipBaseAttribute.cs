/*
 * Writes one piece's level, attributes and growth into labels, and its refining bonuses into a
 * grid. CommitData takes the totals from EquipHelper and leaves the old texts standing when Data
 * is no EquipValue; ShowRefinement then hands the bonuses to RefineLines.
 */
namespace Sixfold;

/// <summary>A piece in numbers: its level, what it gives, what each level adds, and what refining has added.</summary>
[ForScripts]
public sealed class EquipBaseAttribute : UIScriptBehaviour
{
    [Child("Form/Level")] Label mLevel;
    [Child("Form/Hp")] Label mHp;
    [Child("Form/Attack")] Label mAttack;
    [Child("Form/PDefend")] Label mPDefend;
    [Child("Form/MDefend")] Label mMDefend;
    [Child("Form/Grow")] Label mGrow;
    [Child("RefineInfo/Null")] Label mNull;
    [Child("RefineInfo/Grid")] Grid mGrid;

    /// <summary>To be set before the piece.</summary>
    public EquipPopup.Type Type { get; set; }

    protected override void CommitData()
    {
        if (Data is not EquipValue piece)
            return;
        var sum = EquipHelper.CalculateCurrentAttribute(piece);
        // The player's own piece shows its level and the highest one with a slash between;
        // another's shows the level alone.
        mLevel.Text = $"等级: {piece.level}" + (Type == EquipPopup.Type.Owner ? $"/{EquipHelper.MostLevel}" : "");
        mHp.Text = "生命: " + StringHelper.Whole(sum.hp);
        mAttack.Text = "攻击: " + StringHelper.Whole(sum.damage);
        mPDefend.Text = "物防: " + StringHelper.Whole(sum.phyDefend);
        mMDefend.Text = "法防: " + StringHelper.Whole(sum.magDefend);
        mGrow.Text = EquipHelper.GetGrowAttributeString(piece);
        ShowRefinement(piece);
    }

    void ShowRefinement(EquipValue piece)
    {
        // CalculateRefineAttribute fills this with bonuses by attribute number. If it stays empty,
        // RefineLines shows mNull.
        var refined = new Dictionary<int, float>();
        EquipHelper.CalculateRefineAttribute(piece, refined);
        RefineLines.Show(mGrid, mNull.Object, refined);
    }
}
