/*
 * Holds one record; model_scale is text, while if_god is a number.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlHeroGuaji : IXmlRecord
{
    public int id;
    public string name;
    public string body_img;
    public string model_scale;
    public int quality;
    public int if_god;
}
