namespace Sixfold;

[ForScripts]
public sealed class ArmyGroupModel : Model
{
    /// <summary>Window that the guild's screen opens with; it sets it back.</summary>
    public static int ShowType;

    public void UpdateFlag(ArmyNavigationUpdateFlagValue value) => NotifyAnObserver("Update_flag", value);
}
