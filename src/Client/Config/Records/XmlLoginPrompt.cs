/*
 * Holds the image for one day; day stands first and so is the key.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlLoginPrompt : IXmlRecord
{
    public int day;
    public string image;
}
