namespace Sixfold;

/// <summary>One of the four main attributes, or what it gains.</summary>
[ForScripts]
public sealed class UIHeroReliveAttributeItemRenderer : UIItemRenderer
{
    static readonly string[] titles = ["生命: ", "攻击: ", "物防: ", "法防: "];

    /// <summary>1 to 4 the values, 5 to 8 the gains: hit points, attack, and the defences, of which gains show the magic one first.</summary>
    public int index;

    [Child("Title")] Label mTitle;
    [Child("Label")] Label mLabel;

    protected override void CommitData()
    {
        mTitle.Text = index is >= 1 and <= 4 ? titles[index - 1] : "";
        if (index is < 1 or > 8)
            return;
        var value = Data is not AttributeValue sum ? "???" : HeroHelper.GetAttributeShowText(index switch
        {
            1 or 5 => sum.hp,
            2 or 6 => sum.damage,
            3 or 8 => sum.phyDefend,
            _ => sum.magDefend,
        });
        mLabel.Text = index > 4 ? "+" + value : value;
    }
}
