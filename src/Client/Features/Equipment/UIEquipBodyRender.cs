namespace Sixfold;

/// <summary>A piece of equipment as a card: its picture in its frame, grade and stars.</summary>
[ForScripts]
[OnTemplate("Controls/EquipBodyRender")]
public sealed class UIEquipBodyRender : UIScriptBehaviour
{
    [Child("Frame")] Picture mFrame;
    [Child("Body")] Picture mBody;
    [Child("Qualification")] Sprite mQualification;
    [Child("Stars")] Grid mStars;

    protected override void CommitData()
    {
        if (Data is not EquipValue piece || XmlModel.Get<XmlItemArm>(piece.item_id) is not { } row)
            return;
        mFrame.Image = AssetManager.Instace.LoadTexture(AssetURI.GetCardFramePath($"item_{row.quality}"));
        mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetEquipPath(row.body_img));
        mQualification.Picture = $"qualification_{row.qualifications}";
        mQualification.UseNaturalSize();
        var place = 0;
        foreach (var star in mStars.Object.Children)
            star.Active = place++ < row.quality;
        mStars.Place();
    }
}
