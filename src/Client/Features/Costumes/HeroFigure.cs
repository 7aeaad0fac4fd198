namespace Sixfold;

/// <summary>The full pictures of heroes. The player's own figure is seen in the costume that it wears.</summary>
static class HeroFigure
{
    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    /// <param name="row">The template of the hero.</param>
    public static Image? Of(HeroValue hero, XmlHero row) =>
        Load(InCostume(hero) ?? row);

    /// <summary>The template with the picture of the player's own hero in a costume; none when he wears none, or for anybody else.</summary>
    public static XmlHero? InCostume(HeroValue hero) => hero.is_on == 1 && hero == Player.GetMainHero() ? In(Worn) : null;

    /// <summary>The player's own figure as it stands there; in any other costume when one is named.</summary>
    public static Image? OfLord(XmlDress? tried = null) =>
        (In(tried ?? Worn) ?? XmlModel.Get<XmlHero>(GlobalModel.GetUser().hero_id)) is { } row ? Load(row) : null;

    /// <summary>Somebody's figure, who may be the player himself.</summary>
    public static Image? OfUser(int id, int hero) =>
        id == GlobalModel.GetUser().id ? OfLord() : XmlModel.Get<XmlHero>(hero) is { } row ? Load(row) : null;

    static XmlDress? Worn => Player.GetSetupDress() is { } dress ? XmlModel.Get<XmlDress>(dress.item_id) : null;

    static XmlHero? In(XmlDress? dress) => dress is null ? null : XmlModel.Get<XmlHero>(DressRules.FigureOf(dress));

    static Image? Load(XmlHero row) => AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(row.body_img));
}
