using System.Globalization;

namespace Sixfold;

/// <summary>
/// A place on a line-up slot and what the hero wears there. Whoever hosts the cell hears its touches;
/// its name says which type of thing belongs there: "Equip1" to "Equip4" are equipment, "Equip5" and "Equip6" treasures.
/// </summary>
[ForScripts]
public abstract class UIFormationBaseCellRenderer : UIItemRenderer
{
    [Child("Icon")] public Sprite icon;
    [Child("Border")] public Sprite border;
    [Child("Color")] public Sprite iconBg;
    [Child("Name")] public Label label;
    [Child("Level")] public Sprite spriteLevel;
    [Child("Level/Label")] public Label labelLevel;
    [Child("Refine")] public Label refineLevel;
    [Child("ForgeFlag")] public Sprite mForgeQuality;
    [Child("NumberFlag")] protected SceneObject redDot;
    [Child("StrengthEffect")] UIAnimation flash;

    /// <summary>Which type of thing belongs here.</summary>
    public int MinorType => int.TryParse(Object.Name.Replace("Equip", ""), CultureInfo.InvariantCulture, out var type) ? type : 0;

    protected static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    /// <summary>Another player's gear is only looked at: nothing in the own bag matters for it.</summary>
    public bool IsCheckOthers { get; set; }

    /// <summary>Whether there is anything in it.</summary>
    public void SetActive(bool isActive)
    {
        icon.Object.Active = border.Object.Active = iconBg.Object.Active = label.Object.Active = isActive;
        spriteLevel.Object.Active = refineLevel.Object.Active = isActive;
    }

    /// <summary>A flash of the piece; an empty place stays dark.</summary>
    public void ShowStrengthEffect()
    {
        if (!icon.Object.Active)
            return;
        flash.onFinished = () => flash.Object.Active = false;
        flash.ShowAnew();
    }

    protected void Draw(object thing, int level, string refined, int forged)
    {
        SetActive(true);
        if (GoodsLook.Of(thing) is { } look)
        {
            look.Paint(iconBg, border, icon, label);
            spriteLevel.Picture = $"level_{look.Quality}";
        }

        labelLevel.Text = level.ToString(CultureInfo.InvariantCulture);
        refineLevel.Text = refined;
        mForgeQuality.Object.Active = forged > 0;
        mForgeQuality.Picture = $"forge_quality_{forged}";
    }

    protected void Clear()
    {
        SetActive(false);
        mForgeQuality.Object.Active = false;
    }
}
