namespace Sixfold;

/// <summary>The bonuses of three passes that were skipped.</summary>
[ForScripts]
public sealed class QuickViewProVO
{
    public int id;

    /// <summary>The last of the three.</summary>
    public int hell_id;
    public int ast;
    public List<HellBattleWinBuffVO> tmp_property = [];
    public int open;

    /// <summary>The chosen one.</summary>
    public HellBattleWinBuffVO? GetSelectBuff() => tmp_property.Find(static bonus => bonus.isSelect);
}
