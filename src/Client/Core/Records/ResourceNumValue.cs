/*
 * Pairs a thing with a num of its own, separate from info.num.
 */
namespace Sixfold;

[ForScripts]
public sealed class ResourceNumValue
{
    public ResourceValue info;
    public long num;
}
