/*
 * Pairs a hero id with a number as plain data.
 */
namespace Sixfold;

[ForScripts]
public sealed class LimitRewardValue
{
    public int heroid;
    public int num;
}
