namespace Sixfold;

/// <summary>How everything about the top fight names people, and shows their heroes.</summary>
static class TopFightNames
{
    const string nameColour = "[00ff9e]";
    const string guildColour = "[ff990e]";

    public static string Of(string name) => ColorConfig.FormatText(Label.LiteralLine(name), nameColour);

    public static string Of(string name, string guild) => Of(name) + UserText.Guild(guild, guildColour, " ");

    /// <summary>The first of several ids.</summary>
    public static XmlHero? HeroOf(string showhero) => int.TryParse(showhero.Split(',')[0], out var id) ? XmlModel.Get<XmlHero>(id) : null;

    /// <summary>The whole figure; who isn't known leaves the one that is there.</summary>
    public static void ShowHero(this Picture body, string showhero)
    {
        if (HeroOf(showhero) is { } hero)
            body.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
    }
}
