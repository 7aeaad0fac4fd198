/*
 * Fills the panel below the tree with the selected talent's texts, and decides whether it offers
 * the learn button, the full mark or the conditions. ShowInfo reads the isActive flag that
 * ShowStates writes, so it has to run after it.
 */
namespace Sixfold;

public sealed partial class SkillTreeTreeController
{
    /// <summary>Branches whose talents say that they are full.</summary>
    const int lastBranch = 3;

    [Child("Bottom/SkillInfo/Name")] Label mName;
    [Child("Bottom/SkillInfo/Level")] Label mLevel;
    [Child("Bottom/SkillInfo/Effect")] Label mEffect;
    [Child("Bottom/SkillInfo/Desc")] Label mDesc;
    [Child("Bottom/Condition")] SceneObject mCondition;
    [Child("Bottom/Condition/Title")] Label mConditionTitle;
    [Child("Bottom/Condition/Label")] Label mConditionText;
    [Child("Bottom/Learn")] Button mLearn;
    [Child("Bottom/Max")] SceneObject mMax;

    void ShowInfo()
    {
        if (mSelectedItem is not { } talent)
            return;
        var row = talent.Row;
        mName.WriteName(row.name, row.skill_quality);
        mLevel.Text = talent.IsFull ? "等级: Max" : $"等级: {talent.nowLevel} -> {talent.nowLevel + 1}";
        // An endless talent shows its gain times its level. Level 0 counts as 1, so an unlearnt
        // one shows what its first level brings.
        mEffect.Text = ColorConfig.GreenString + (talent.IsEndless ? Gains(row, Math.Max(talent.nowLevel, 1)) : row.add_des);
        mDesc.Text = row.skill_des;
        mLearn.Object.Active = !talent.IsFull && talent.isActive;
        // Dim once all points are spent, as with 12 of 12, and also while no point data is known.
        mLearn.IsDim = mModel.Tree?.pointdata is not [var spent, var all, ..] || spent >= all;
        // A full talent of a branch above 3 that isn't endless gets neither button nor mark, so
        // the conditions show instead.
        mMax.Active = talent.IsFull && (talent.belong <= lastBranch || talent.IsEndless);
        mCondition.Active = !mLearn.Object.Active && !mMax.Active;
        mConditionTitle.Text = ColorConfig.OrangeString + "激活条件";
        mConditionText.Text = Conditions(row);
    }

    /// <summary>"生命+6%": what so many levels give.</summary>
    static string Gains(XmlTree row, int times) => string.Join('\n', TableText.Rows(row.add_num)
        .Select(gain => gain is [var id, var amount, ..] && XmlModel.Get<XmlNumericBaseCell>((int)id) is { } cell ? $"{cell.display}+{cell.Say(amount * times)}" : null).OfType<string>());

    /// <summary>
    /// limit_1 gives the first line through Before, limit_2 the second; with neither, the text says
    /// that there are none.
    /// </summary>
    static string Conditions(XmlTree row)
    {
        var text = Before(row) is { } before ? $"需要在{before.name}至少分配{before.talent_lv}点\n" : "";
        if (row.limit_2 > 0)
            text += $"整个天赋树点数最少已分配{row.limit_2}";
        return text.Length > 0 ? text : "无";
    }
}
