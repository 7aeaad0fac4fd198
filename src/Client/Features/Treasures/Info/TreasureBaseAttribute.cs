namespace Sixfold;

/// <summary>A treasure in numbers: its level, what it gives, what further levels wake, and what refining has added.</summary>
[ForScripts]
public sealed class TreasureBaseAttribute : UIScriptBehaviour
{
    [Child("Form/Level")] Label mLblLevel;
    [Child("Form/Normal")] Label mLblNormal;
    [Child("Form/Unlock")] Label mLblUnlock;
    [Child("RefineInfo/Null")] Label mLblRefineTips;
    [Child("RefineInfo/Grid")] Grid mGridRefineAttribute;

    protected override void CommitData()
    {
        if (Data is not TreasureValue treasure)
            return;
        mLblLevel.Text = $"等级: {treasure.level}";
        mLblNormal.Text = TreasureHelper.GetBaseAttributeString(treasure);
        mLblUnlock.Text = TreasureHelper.GetAwawkeAttributeString(treasure);
        var refined = new Dictionary<int, float>();
        TreasureHelper.CalculateRefineAttribute(treasure, refined);
        RefineLines.Show(mGridRefineAttribute, mLblRefineTips.Object, refined);
    }
}
