namespace Sixfold;

/// <summary>The heroes who have a bond with a treasure.</summary>
[ForScripts]
public sealed class TreasureUnion : Component
{
    [Child("Form")] UILayoutBox grid;
    [Child("Form/Tips")] SceneObject mTips;

    /// <param name="unionIds">Numbers of bonds, joined by ",".</param>
    public void SetUnions(string? unionIds)
    {
        var bonds = TreasureBond.Of(unionIds);
        grid.Object.ShowEach<UITreasureUnionRenderer>(bonds);
        mTips.Active = bonds.Count == 0;
    }
}
