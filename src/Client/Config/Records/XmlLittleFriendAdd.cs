/*
 * Holds one row of its table; even awaken_lv is kept as text, not a number.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlLittleFriendAdd : IXmlRecord
{
    public int id;
    public string info;
    public int qualifications;
    public string advanced;
    public string strengthen;
    public string awaken_lv;
}
