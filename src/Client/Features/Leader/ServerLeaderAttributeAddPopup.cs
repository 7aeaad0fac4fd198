namespace Sixfold;

/// <summary>What the seat adds in fights between people, at this level and the next.</summary>
[ForScripts]
[OnTemplate("ServerLeader/ServerLeaderAttributeAddPopup")]
public sealed class ServerLeaderAttributeAddPopup : SinglePopup<ServerLeaderAttributeAddPopup>
{
    int mLevel;

    public static void Show(int level)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mLevel = level;
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        foreach (var cell in Object.GetBelow<UIServerLeaderAttributeAddItemRenderer>())
            cell.Data = mLevel;
    }
}
