/*
 * Gives scripts an enum whose single value, None, is 0.
 */
namespace Sixfold;

[ForScripts]
public enum PlatformTestTarget
{
    None,
}
