namespace Sixfold;

/// <summary>How an event calls for attention.</summary>
[ForScripts]
public sealed class XmlRedpoint : IXmlRecord
{
    public int id;
    public string name;

    /// <summary>0 only when something waits, otherwise once after each login, too.</summary>
    public int login_red;
}
