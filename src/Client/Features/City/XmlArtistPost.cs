/*
 * Holds one table record: an id with its thank_dec text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlArtistPost : IXmlRecord
{
    public int id;
    public string thank_dec;
}
