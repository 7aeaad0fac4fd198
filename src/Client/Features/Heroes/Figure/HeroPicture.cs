namespace Sixfold;

/// <summary>A hero's full figure before the paper of its quality, in the light that its awakening has earned.</summary>
[ForScripts]
public sealed class HeroPicture : Component
{
    [Child("Body")] Picture mBody;
    [Child("Body/Frame")] Sprite mFrame;
    [Child("AwakeSkill/AwakeSkillEffect")] UIAnimation mLight;

    HeroValue? mShown;

    /// <summary>None leaves the paper empty.</summary>
    public void Show(HeroValue? hero)
    {
        mShown = hero;
        var row = hero is null ? null : XmlModel.Get<XmlHero>(hero.hero_id);
        mBody.Object.Active = row is not null;
        mLight.Object.Active = false;
        if (row is null)
            return;
        mBody.Image = HeroFigure.Of(hero!, row);
        mFrame.Picture = $"hero_bg_{row.quality}";
        AwakenLight.Show(mLight, row, hero!.awaken_lv);
    }

    protected override void OnStart() => this.Hear<Change<EquipDressValue>>(_ => Show(mShown));
}
