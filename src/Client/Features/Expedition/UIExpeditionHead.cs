namespace Sixfold;

/// <summary>The head of one of a guard's heroes.</summary>
[ForScripts]
public sealed class UIExpeditionHead : UIScriptBehaviour
{
    [Child("Border")] Sprite mBorder;
    [Child("Color")] Sprite mColor;
    [Child("Icon")] Sprite mIcon;

    protected override void CommitData()
    {
        if (mData is ExpeditionHeroValue hero)
            HeroHead.Show(XmlModel.Get<XmlHero>(hero.hero_id), mColor, mBorder, mIcon);
    }
}
