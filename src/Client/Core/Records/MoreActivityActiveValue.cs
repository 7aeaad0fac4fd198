/*
 * Holds four plain integers; those left unset read 0.
 */
namespace Sixfold;

/// <summary>One running event.</summary>
[ForScripts]
public sealed class MoreActivityActiveValue
{
    public int id;
    public int active;
    public int ctype;
    public int seri;
}
