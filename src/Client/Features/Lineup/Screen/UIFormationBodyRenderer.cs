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

    protected override void OnStart()
    {
        this.Hear<Change<EquipDressValue>>(_ => InvalidNow());
        base.OnStart();
    }

    protected override void CommitData()
    {
        var hero = (mData as FormationItemValue)?.hero;
        mHeroid = hero?.hero_id ?? 0;
        Show(hero, body, awakeSkillEffect);
    }

    internal static void Show(HeroValue? hero, Picture body, UIAnimation light)
    {
        var template = hero is null ? null : XmlModel.Get<XmlHero>(hero.hero_id);
        body.Object.Active = template is not null;
        light.Object.Active = false;
        if (template is null)
            return;
        body.Image = HeroFigure.Of(hero!, template);
        AwakenLight.Show(light, template, hero!.awaken_lv);
    }
}
