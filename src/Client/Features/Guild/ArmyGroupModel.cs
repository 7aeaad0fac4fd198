namespace Sixfold;

[ForScripts]
public sealed class ArmyGroupModel : Model
{
    public void UpdateFlag(ArmyNavigationUpdateFlagValue value) => NotifyAnObserver("Update_flag", value);
}
