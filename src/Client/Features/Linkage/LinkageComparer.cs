/*
 * Sorts skills by rising id; neither of the two may be null.
 */
namespace Sixfold;

[ForScripts]
public sealed class LinkageComparer : IComparer<LinkageValue>
{
    public static readonly LinkageComparer Instance = new();

    public int Compare(LinkageValue? a, LinkageValue? b) => a!.id.CompareTo(b!.id);
}
