/*
 * Carries two integers for scripts; nothing here ties len to val.
 */
namespace Sixfold;

[ForScripts]
public sealed class BitString
{
    public int len;
    public int val;
}
