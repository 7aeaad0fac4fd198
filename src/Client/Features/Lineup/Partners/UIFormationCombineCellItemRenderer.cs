/*
 * Draws one hero of a team and opens his popup on a click. From there a search is passed on to the
 * owner as "DropSearch".
 */
namespace Sixfold;

/// <summary>A hero of a recommended team.</summary>
[ForScripts]
public sealed class UIFormationCombineCellItemRenderer : Cell<HeroValue>
{
    [Child("Body")] Picture mBody;
    [Child("Name")] Label mLblName;

    /// <summary>
    /// The lord is known by his hero id alone; he gets the player's nickname and no search button.
    /// </summary>
    bool IsLord => Record?.hero_id == GlobalModel.GetUser().hero_id;

    protected override void Show(HeroValue hero)
    {
        if (XmlModel.Get<XmlHero>(hero.hero_id) is not { } template)
            return;
        mBody.Image = HeroFigure.Of(hero, template);
        mLblName.WriteName(IsLord ? Label.LiteralLine(GlobalModel.GetUser().nickname) : template.name, template.quality);
    }

    protected override void OnClick()
    {
        if (Record is { } hero)
            HeroPopup.Show(hero, IsLord ? HeroPopup.Back : "DropSearch|Back", (_, found) => eventHandler?.Invoke("DropSearch", found), HeroPopup.Type.Owner, null, null);
    }
}
