namespace Sixfold;

/// <summary>The bonds of one line-up hero, with the heroes they ask for.</summary>
[ForScripts]
public sealed class FormationPartnerItemValue
{
    public HeroValue? hero;

    /// <summary>The ids of the bonds that ask for heroes, joined by "|"; each has its group in <see cref="parnerHeadItemData"/>.</summary>
    public string unions = "";

    public int maxUnion;
    public int nowAcitveUnions;

    /// <summary>For each of these bonds the heroes it asks for.</summary>
    public List<List<ParnerHeadItemValue>> parnerHeadItemData = [];
    public bool isSelected;
}
