namespace Sixfold;

/// <summary>Lets the screen on which it stands show what the player has, at its head.</summary>
public sealed class Riches : Component
{
    /// <summary>How far it lies over the screen's own panel.</summary>
    public int above = 5;

    public int y = -32;
    public int order;

    /// <summary>Kind and number of what is shown in place of the level.</summary>
    public int bid;
    public int id;

    protected override void OnStart()
    {
        var type = bid == 0 ? SubUserInfoType.Normal : SubUserInfoType.Other;
        SubUserInfoController.Show(Object, Object.Get<Panel>()!.Depth + above, y, type, bid, id, SubUserInfoController.CountOf(bid, id), order);
    }
}
