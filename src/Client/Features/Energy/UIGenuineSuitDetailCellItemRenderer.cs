namespace Sixfold;

/// <summary>What so many pieces of a suit add, at each of its steps.</summary>
[ForScripts]
public sealed class UIGenuineSuitDetailCellItemRenderer : Cell<XmlZhenqiSuit>
{
    /// <summary>2, 4, 6 or 8 pieces.</summary>
    public int need;

    [Child("Num")] Label mNumber;
    [Child("Label")] Label mGain;

    protected override void Show(XmlZhenqiSuit suit)
    {
        if (suit.EffectOf(need) is not { Length: > 0 } effect)
            return;
        mNumber.Text = $"{need}个:";
        // Step by step the same attributes, with higher amounts.
        var steps = XmlZhenqiSuit.AllLevel(effect).ConvertAll(level => suit.GainsOf(need, level));
        mGain.Text = string.Join(' ', steps[0].Select((gain, i) =>
            $"{gain.Cell.display} {string.Join(" / ", steps.Where(step => i < step.Count).Select(step => $"+{step[i].Cell.Write(step[i].Amount)}"))}"));
    }
}
