/*
 * Adds an apply button to the common guild row. The same button applies or takes the application
 * back, depending on have_apply, and is dim while the ArmyGroupListWin above it is waiting.
 */
namespace Sixfold;

/// <summary>A guild that the player can ask to take him in.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyGroupItemRenderer")]
public sealed class UIArmyGroupItemRenderer : GuildRow
{
    [Child("Guild/ApplyBtn")] Button mApply;

    protected override void Show(FamilyListValue guild)
    {
        base.Show(guild);
        mApply.Text = guild.have_apply == 1 ? "取消申请" : "申请";
        mApply.IsDim = Object.GetAbove<ArmyGroupListWin>() is { IsWaiting: true };
    }

    public void OnApply() => eventHandler?.Invoke(Record?.have_apply == 1 ? ArmyGroupEventType.CANCE_APPLY_FAMILY : ArmyGroupEventType.APPLY_FAMILY, Record?.family_id);
}
