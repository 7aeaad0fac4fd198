namespace Sixfold;

/// <summary>What people say of a reputation.</summary>
[ForScripts]
public sealed class XmlFactoryEvaluate : IXmlRecord
{
    public int id;
    public string name;

    /// <summary>Its lowest and highest one.</summary>
    public int num_down;
    public int num_up;

    /// <summary>The part of a harvest that robbers take from somebody like that.</summary>
    public string loss_num;
}
