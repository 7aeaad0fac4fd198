/*
 * Pairs an id, which is text here, with a whole-number limit.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlFushiLimit : IXmlRecord
{
    public string id;
    public int limit;
}
