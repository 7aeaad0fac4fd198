namespace Sixfold;

/// <summary>The full figure of a slot's hero, in the light that his awakenings have lit around him.</summary>
[ForScripts]
[OnTemplate("Formation/FormationBodyItemRenderer")]
public sealed class UIFormationBodyRenderer : UIItemRenderer
{
    public Picture body;
    public UIAnimation awakeSkillEffect;

    /// <summary>The template of who is shown; 0 is nobody.</summary>
    public int mHeroid;

    protected override void CommitData()
    {
        var hero = (mData as FormationItemValue)?.hero;
        var template = hero is null ? null : XmlModel.Get<XmlHero>(hero.hero_id);
        mHeroid = hero?.hero_id ?? 0;
        body.Object.Active = template is not null;
        awakeSkillEffect.Object.Active = false;
        if (template is null)
            return;
        body.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(template.body_img));
        AwakenLight.Show(awakeSkillEffect, template, hero!.awaken_lv);
    }
}
