/*
 * Holds one hero template's affection state; DaoHengComparer reads quality and hero_id from it, so
 * both must be filled in before a list is sorted.
 */
namespace Sixfold;

/// <summary>The affection of one hero template.</summary>
[ForScripts]
public sealed class DaoHengHeroValue
{
    public int hero_id;
    public int race;
    public int quality;
    public int daoheng_lv;
    public int is_have;
    public int now_exp;
    public int need_exp;
    public string baoji;
    public int is_bj;
    public int activate;
    public int is_on;
    public string buff;
    public int need_num;
    public int sliver;
}
