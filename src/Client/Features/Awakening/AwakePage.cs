namespace Sixfold;

/// <summary>Heroes awake on a page of the line-up.</summary>
static class AwakePage
{
    [ShownElsewhere(ModuleName.Awake)]
    static string Open()
    {
        ModelManager.GetModel<FormationModel>().FormationOpenType = (int)FormationPromoteType.Awake;
        return ModuleName.Formation;
    }
}
