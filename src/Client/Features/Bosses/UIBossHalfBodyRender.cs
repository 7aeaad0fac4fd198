namespace Sixfold;

/// <summary>The figure of a boss.</summary>
[ForScripts]
public sealed class UIBossHalfBodyRender : Cell<XmlTower>
{
    const float size = 0.8f;

    [Child("Body")] Picture mBody;

    protected override void Show(XmlTower floor)
    {
        mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(floor.head_icon));
        mBody.UseNaturalSize();
        mBody.Object.Scale = new Vector2(size);
    }
}
