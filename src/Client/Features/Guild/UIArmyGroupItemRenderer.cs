namespace Sixfold;

/// <summary>A guild that the player can ask to take him in.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyGroupItemRenderer")]
public sealed class UIArmyGroupItemRenderer : GuildRow
{
    [Child("Guild/ApplyBtn")] Button mApply;

    protected override void OnStart()
    {
        mApply.Clicked.Add(OnApply);
        base.OnStart();
    }

    protected override void CommitData()
    {
        base.CommitData();
        mApply.Text = Guild?.have_apply == 1 ? "取消申请" : "申请";
    }

    void OnApply() => eventHandler?.Invoke(Guild?.have_apply == 1 ? ArmyGroupEventType.CANCE_APPLY_FAMILY : ArmyGroupEventType.APPLY_FAMILY, Guild?.family_id);
}
