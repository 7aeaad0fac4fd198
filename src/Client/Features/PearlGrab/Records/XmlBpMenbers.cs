namespace Sixfold;

/// <summary>How many a guild has room for, by its level from 1 on.</summary>
[ForScripts]
public sealed class XmlBpMenbers : IXmlRecord
{
    public int id;
    public int[] lv = new int[150];
}
