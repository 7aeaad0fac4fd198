namespace Sixfold;

/// <summary>What one of the goods costs in a store whose goods change.</summary>
public abstract class StorePrice : IXmlRecord
{
    public int id;

    /// <summary>Kind and id of what is paid with.</summary>
    public string spend_type = "";
    public int spend_num;

    [NotForScripts]
    public ResourceValue Price => ResourceValue.ParseAll($"{spend_type},{spend_num}")[0];
}
