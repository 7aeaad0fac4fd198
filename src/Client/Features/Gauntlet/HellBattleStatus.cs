namespace Sixfold;

/// <summary>What the run has brought so far: stars, and the strength that they have bought.</summary>
[OnTemplate("HellBattle/HellBattleStatus")]
public sealed class HellBattleStatus : DataView<HellBattleVO>
{
    /// <summary>They are always shown; a run may begin with another one.</summary>
    public int[] attributes = [AttributeId.HpRate, AttributeId.AttackRate, AttributeId.GuardRate];

    [Child("LabelCopy")] Label mLblCopy;
    [Child("LabelSum/Label")] Label mLblSum;
    [Child("LabelLeft/Label")] Label mLblLeft;
    [Child("LabelRelive/Label")] Label mLblRelive;
    [Child("Grid")] Grid mGrid;

    protected override void CommitData()
    {
        if (mData is not { } state)
            return;
        mLblCopy.Text = $"第{state.floor + 1}关";
        mLblSum.Text = $"{state.total_star}";
        mLblLeft.Text = $"{state.consume_star}";
        mLblRelive.Text = $"{state.relive}";
        mGrid.Object.ShowEach<HellBattleLabel>(attributes.Union(state.property.Select(static bonus => bonus.type))
            .Select(type => state.property.FindLast(bonus => bonus.type == type) ?? new HellBattleProperty { type = type }).ToArray());
    }
}
