namespace Sixfold;

/// <summary>What the chosen hero wears.</summary>
[ForScripts]
public sealed class FormationHeroEquipController : Controller
{
    public void UpdateEquipCellRender()
    {
    }

    public void UpdateTreasureCellRender()
    {
    }

    public void UpdateGenuineCellRender()
    {
    }

    public void UpdateAttribute()
    {
    }

    public void ShowAutoStrengthEffect()
    {
    }
}
