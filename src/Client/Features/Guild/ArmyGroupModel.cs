namespace Sixfold;

[ForScripts]
public sealed class ArmyGroupModel : Model, INoticed
{
    /// <summary>Window that the guild's screen opens with; it sets it back.</summary>
    public static int ShowType;

    public void UpdateFlag(ArmyNavigationUpdateFlagValue value) => NotifyAnObserver("Update_flag", value);

    void INoticed.OnNotice(string type)
    {
        if (type == "apply_family")
            UpdateFlag(new ArmyNavigationUpdateFlagValue { type = "Member", state = 1 });
    }
}
