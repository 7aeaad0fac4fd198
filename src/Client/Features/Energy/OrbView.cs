namespace Sixfold;

/// <summary>A view about one orb, at whose head it burns, with its name, stars and kind, its level and what it gives.</summary>
[ForScripts]
public abstract class OrbView : UIAutoCommitBehaviour
{
    [Child("GenuineContent/GenuineName")] public Label lblName;
    [Child("GenuineContent/GenuineType/LabelType")] public Label lblType;
    [Child("GenuineContent/GenuineLevel/LabelLevel")] public Label lblLevel;
    [Child("GenuineContent/GenuineExp")] public Label lblExpTittle;
    [Child("GenuineContent/GenuineExp/LabelExp")] public Label lblExp;
    [Child("GenuineContent/Panel")] QualityStars mStars;
    [Child("GenuineContent/GenuineBody/Genuine")] GenuineItemRenderer mGenuine;

    protected override void OnStart()
    {
        // All about it stands beside it.
        mGenuine.Object.Get<TouchArea>()!.Enabled = false;
        mGenuine.lblName.Object.Active = false;
        base.OnStart();
    }

    protected void ShowOrb(GenuineValue orb, XmlZhenqi row)
    {
        mGenuine.Data = orb;
        mStars.Show(row.quality);
        lblName.WriteName(row.name, row.quality);
        lblLevel.Text = $"Lv.{orb.level}";
        lblType.Text = OrbLook.TypeOf(row);
        lblExpTittle.Text = OrbLook.CaptionOf(row);
        lblExp.Text = OrbLook.GainOf(row, orb.level);
    }
}
