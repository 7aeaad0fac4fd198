/*
 * Plain data for scripts: three public integers, zero until set.
 */
namespace Sixfold;

[ForScripts]
public sealed class BattlePeentoValue
{
    public int region_id;
    public int page_id;
    public int page_pos;
}
