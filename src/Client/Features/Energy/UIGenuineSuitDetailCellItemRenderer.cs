namespace Sixfold;

/// <summary>What so many pieces of a suit give, at the first and at the last step.</summary>
[ForScripts]
public sealed class UIGenuineSuitDetailCellItemRenderer : UIItemRenderer
{
    /// <summary>2, 4, 6 or 8 pieces.</summary>
    public int need;

    [Child("Num")] Label mNumber;
    [Child("Label")] Label mGain;

    protected override void CommitData()
    {
        if (Data is not XmlZhenqiSuit suit)
            return;
        var effect = need switch { 2 => suit.effect_2, 4 => suit.effect_4, 6 => suit.effect_6, 8 => suit.effect_8, _ => "" };
        var steps = XmlZhenqiSuit.AllLevel(effect);
        if (steps.Count == 0)
            return;
        mNumber.Text = $"{need}个:";
        mGain.Text = $"{Write(effect, steps[0])} 至 {Write(effect, steps[^1])}";
    }

    static string Write(string effect, int level) => string.Join(' ', TableText.Rows(XmlZhenqiSuit.GetSuitEffect(effect, level))
        .Select(static item => item is [var attribute, var value, ..] && XmlModel.Get<XmlNumericBaseCell>((int)attribute) is { } cell
            ? $"{cell.display}+{cell.Write(XmlModel.GetInstance().Scale(cell.id, (float)value))}" : ""));
}
