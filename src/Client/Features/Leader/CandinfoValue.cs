namespace Sixfold;

/// <summary>Somebody who leads the city or would like to.</summary>
[ForScripts]
public sealed class CandinfoValue
{
    public string nickname = "";
    public int cuid;
    public int hero_id;
    public string family_name = "";
    public int dress_id;
    public long powernum;

    /// <summary>The lord and the five who stand with him, with commas between them.</summary>
    public string heroinfo = "";
    public int level;

    internal Image? Figure => XmlModel.Get<XmlHero>(hero_id) is { } hero ? AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img)) : null;

    /// <summary>With the guild behind it.</summary>
    internal string Title => Label.LiteralLine(nickname) + UserText.Guild(family_name, "[ffb46a]", " ");
}
