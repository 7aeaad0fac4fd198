/*
 * Holds 200 numbers for each id; lv1 lies at index 0.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlHeroLevelUp : IXmlRecord
{
    public int id;
    public string name;
    public int[] lv = new int[200];
}
