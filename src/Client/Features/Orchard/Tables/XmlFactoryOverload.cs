namespace Sixfold;

/// <summary>How weak whoever holds a tree for so long has become.</summary>
[ForScripts]
public sealed class XmlFactoryOverload : IXmlRecord
{
    public int id;

    /// <summary>In seconds.</summary>
    public int hold_time;

    /// <summary>How he feels until then.</summary>
    public string overload_des;

    /// <summary>The quality whose colour that has.</summary>
    public int color;

    /// <summary>The part of his strength that he lacks from then on.</summary>
    public string loss;
}
