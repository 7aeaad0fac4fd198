/*
 * Holds one row on sharing: its texts, image and link, with share_reward left as raw text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlSNSShare : IXmlRecord
{
    public int id;
    public int gameid;
    public int type;
    public string title;
    public int screen;
    public string image_url;
    public string click_url;
    public string push_desc;
    public string share_reward;
}
