namespace Sixfold;

/// <summary>How far another player's collections have come, and what they add.</summary>
[ForScripts]
public sealed class CheckFormationCollectionValue
{
    public int item_max;
    public int item_cur;
    public int treasure_max;
    public int treasure_cur;
    public int hero_max;
    public int hero_cur;
    public int dress_max;
    public int dress_cur;
    public List<CollectionBaseAttributeValue> herolist = [];
    public List<CollectionBaseAttributeValue> itemlist = [];
    public List<CollectionBaseAttributeValue> treasurelist = [];
    public List<CollectionBaseAttributeValue> dresslist = [];

    /// <summary>Set by who shows it.</summary>
    public int userLevel;
}
