namespace Sixfold;

/// <summary>A hero who may be sold, and what he leaves.</summary>
[ForScripts]
[OnTemplate("Hero/HeroSellItemRenderer")]
public sealed class UIHeroSellItemRenderer : Cell<HeroCheckValue>
{
    [Child("Head")] HeroHead mHead;
    [Child("Head/ReliveLevel")] Label mReliveLevel;
    [Child("Level")] Label mLevel;
    [Child("Name")] Label mName;
    [Child("Qualification/Label")] Label mQualification;
    [Child("SilverCoin")] SceneObject mSilverPlace;
    [Child("SilverCoin/Label")] Label mSilver;
    [Child("Soul")] SceneObject mSoulPlace;
    [Child("Soul/Label")] Label mSoul;
    [Child("Lock")] SceneObject mLock;
    [Child("CheckBox")] Toggle mCheckBox;
    [Child("Quality")] HeroStars mQuality;
    [Child("Race", Optional = true)] Sprite? mRace;

    /// <summary>Workshop and hero picker have the same rows and buy nobody.</summary>
    public bool hasPrice = true;

    protected override void OnStart()
    {
        base.OnStart();
        this.TellTicks(mCheckBox);
    }

    public void OnClickHead()
    {
        if (Record is { hero: { } hero })
            HeroPopup.Show(hero, HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);
    }

    protected override void Show(HeroCheckValue entry)
    {
        if (entry.hero is not { } hero)
            return;
        var template = XmlModel.Get<XmlHero>(hero.hero_id);
        mHead.Show(template);
        mReliveLevel.Object.Active = hero.relive_level > 0;
        mReliveLevel.Text = $"+{hero.relive_level}";
        mLevel.Text = $"Lv.{hero.hero_level}";
        mName.WriteName(HeroHead.NameOf(hero, template), template?.quality ?? 0);
        mQualification.Text = $"资质: {template?.qualifications}";
        mSilverPlace.Active = mSoulPlace.Active = hasPrice && !string.IsNullOrEmpty(template?.sell_num);
        var (silver, soul) = ThingForSale.PriceOf(template);
        (mSilver.Text, mSoul.Text) = ($"{silver}", $"{soul}");
        mLock.Active = hero.isLock != 0;
        mCheckBox.SetSilently(entry.isSelected);
        mQuality.Show(hero);
        mRace?.Picture = $"race_{template?.race}";
    }
}
