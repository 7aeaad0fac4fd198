/*
 * Fills one cell with a recruited hero's head, stars and name each time its data is committed,
 * leaving it as it was without a hero; OnCheck opens the popup for the same hero.
 */
namespace Sixfold;

/// <summary>One of ten heroes who have come.</summary>
[ForScripts]
[OnTemplate("Shop/ShopHeroItemRenderer")]
public sealed class UIShopHeroItemRender : DataView<XmlHero>
{
    [Child("Head")] HeroHead mHead;
    [Child("Stars")] Label mStars;
    [Child("Name")] Label mName;

    public void OnCheck() => HeroPopup.Show(mData, HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);

    protected override void CommitData()
    {
        if (mData is not { } hero)
            return;
        mHead.Show(hero);
        mStars.Text = $"{hero.quality}星";
        mName.WriteName(hero.name, hero.quality);
    }
}
