/*
 * Explains a drop in text, by id and main_type.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlDropDec : IXmlRecord
{
    public int id;
    public int main_type;
    public string explain;
}
