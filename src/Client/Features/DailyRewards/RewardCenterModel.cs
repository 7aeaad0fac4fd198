/*
 * Turns an "award_center" notice into a stale mark and a visible entry in the city; other notices
 * are ignored.
 */
namespace Sixfold;

[ForScripts]
public sealed class RewardCenterModel : Model, INoticed
{
    /// <summary>The list is out of date.</summary>
    public bool invalidate;

    void INoticed.OnNotice(string type)
    {
        if (type != "award_center")
            return;
        invalidate = true;
        ModelManager.GetModel<CityModel>().UpdateVisible(ModuleName.RewardCenter, true);
    }
}
