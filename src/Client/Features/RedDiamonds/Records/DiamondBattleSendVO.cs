namespace Sixfold;

/// <summary>Ten mines, of which the player may choose one.</summary>
[ForScripts]
public sealed class DiamondBattleSendVO
{
    public ActionResult? actionResult;
    public int mine_id;

    /// <summary>In the order of their places.</summary>
    public List<DiamondBattleMineVal> mine_info = [];

    /// <summary>Seconds to choose.</summary>
    public int time = 30;
}
