namespace Sixfold;

/// <summary>Shows the line-up of another player.</summary>
[ForScripts]
public sealed class CheckFormationPopup : UIAutoCommitBehaviour
{
    /// <summary>A player of this server by id, one of another by account and server.</summary>
    public static void Show(int userId, string accountId, string serverId, TypeEventHandler? handler) => LabelAlert.Show("查看阵容还在搭台，后续版本开放");
}
