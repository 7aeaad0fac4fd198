/*
 * Writes one CollectionSum into two labels; name and amount come as finished texts, so nothing is
 * worked out here.
 */
namespace Sixfold;

/// <summary>One line of what a collection gives.</summary>
[ForScripts]
[OnTemplate("HeroBuff/HeroBuffLabelItemRenderer")]
public sealed class HeroBuffLabelItemRenderer : Cell<CollectionSum>
{
    [Child("Label")] Label mName;
    [Child("LabelNum")] Label mNumber;

    protected override void Show(CollectionSum sum) => (mName.Text, mNumber.Text) = (sum.Name, sum.Amount);
}
