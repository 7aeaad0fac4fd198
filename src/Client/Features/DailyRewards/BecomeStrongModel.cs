namespace Sixfold;

[ForScripts]
public sealed class BecomeStrongModel : Model, INoticed
{
    /// <summary>An achievement, or a task of the day, is done.</summary>
    public void UpdateFlag(string type)
    {
    }

    void INoticed.OnNotice(string type)
    {
        if (type is not ("task_achievement" or "task_everyday"))
            return;
        ModelManager.GetModel<CityModel>().UpdateFlag(ModuleName.BecomeStrong, true, 0);
        UpdateFlag(type["task_".Length..]);
    }
}
