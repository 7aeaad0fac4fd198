namespace Sixfold;

/// <summary>A blessing.</summary>
[ForScripts]
public sealed class AttributeNatureInfoVO
{
    public int id;
    public string value = "";
    public int type;
    public int money;

    /// <summary>1 when it was taken.</summary>
    public int finish;

    /// <summary>Key of <see cref="XmlAttributegameAltar"/>.</summary>
    public int aid;

    /// <summary>The altar has given all that it gives.</summary>
    [NotForScripts]
    public bool IsWithheld;
}
