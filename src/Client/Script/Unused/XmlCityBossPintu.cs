/*
 * Holds one record that ties a numeric id to a gender text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlCityBossPintu : IXmlRecord
{
    public int id;
    public string gender;
}
