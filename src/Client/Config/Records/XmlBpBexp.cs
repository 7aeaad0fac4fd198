/*
 * Holds 150 numbers for each id; lv1 lies at index 0.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlBpBexp : IXmlRecord
{
    public int id;
    public string name;
    public int[] lv = new int[150];
}
