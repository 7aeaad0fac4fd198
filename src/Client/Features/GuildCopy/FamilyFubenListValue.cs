namespace Sixfold;

/// <summary>A boss before whom teams fight.</summary>
[ForScripts]
public sealed class FamilyFubenListValue
{
    /// <summary>A key of <see cref="XmlBpDungeon"/>.</summary>
    public int fuid;
    public int num;
    public int status;
}
