/*
 * Holds one row of the announcement table; the title cells take board_picture from it.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlCallBoard : IXmlRecord
{
    public int seri;
    public int arrange;
    public string board_picture;
    public string board_title;
    public string board_reward;
    public string board_content;
}
