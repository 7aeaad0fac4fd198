using System.Globalization;

namespace Sixfold;

/// <summary>The full figure of a slot's hero, in the light that his awakenings have lit around him.</summary>
[ForScripts]
[OnTemplate("Formation/FormationBodyItemRenderer")]
public sealed class UIFormationBodyRenderer : UIItemRenderer
{
    public Picture body;
    public Sprite awakeSkillEffect;

    [Child("AwakeSkill/AwakeSkillEffect", Optional = true)] UIAnimation? mAwakeSkillEffectAni;

    /// <summary>The template of who is shown; 0 is nobody.</summary>
    public int mHeroid;

    protected override void CommitData()
    {
        awakeSkillEffect.Object.Active = false;
        if (mData is not FormationItemValue slot)
        {
            mHeroid = 0;
            return;
        }

        if (slot.hero is not { } hero || XmlModel.Get<XmlHero>(hero.hero_id) is not { } template)
            return;
        mHeroid = hero.hero_id;
        body.Image = AssetManager.LoadResources<Image>(AssetURI.GetHeroPath(template.body_img));
        body.Object.Active = true;
        body.UseNaturalSize();
        if (EffectOf(template, hero.awaken_lv) is { } effect)
            ShowEffect(effect);
    }

    /// <summary>"3,flame|5,storm": the last light whose level is reached.</summary>
    internal static string? EffectOf(XmlHero template, int awakenLevel)
    {
        string? reached = null;
        foreach (var step in (template.awaken_eff ?? "").Split('|'))
            if (step.Split(',') is [var level, var name, ..] && int.TryParse(level, CultureInfo.InvariantCulture, out var from) && from <= awakenLevel)
                reached = name;
        return reached;
    }

    void ShowEffect(string name)
    {
        awakeSkillEffect.Atlas = AssetManager.Instace.LoadUIAtlas(AssetURI.GetUIEffectsPath("AwakeSkill_" + name));
        awakeSkillEffect.Object.Active = true;
        mAwakeSkillEffectAni?.RebuildSpriteList();
        awakeSkillEffect.UseNaturalSize();
    }
}
