namespace Sixfold;

/// <summary>A travel card.</summary>
[ForScripts]
public sealed class ExploreSearchingVO
{
    /// <summary>Key of <see cref="XmlSearching"/>.</summary>
    public int id;
    public ResourceValue gift = new();
    public string rate = "";

    /// <summary>0 when its gift waits to be taken.</summary>
    public int cang;
}
