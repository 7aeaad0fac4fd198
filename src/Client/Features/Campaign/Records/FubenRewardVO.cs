/*
 * Carries one reward entry as plain fields, without logic of its own.
 */
namespace Sixfold;

[ForScripts]
public sealed class FubenRewardVO
{
    public int tid;
    public int bid;
    public string ctype = "";
    public int id;
    public int num;
    public int silver_extra;
}
