namespace Sixfold;

/// <summary>The player, and whom he meets in his group.</summary>
[ForScripts]
public sealed class TopFightTusedayPanelVO
{
    public TopFightTusedayVO? selfdata;
    public List<TopFightTusedayVO> challenge = [];
}
