using System.Globalization;

namespace Sixfold;

/// <summary>The light in which an awakened hero stands: the last one that its level has earned.</summary>
static class AwakenLight
{
    public static void Show(UIAnimation light, XmlHero row, int awakenLevel)
    {
        var name = TableText.Words(row.awaken_eff).LastOrDefault(effect =>
            effect.Length > 1 && int.TryParse(effect[0], CultureInfo.InvariantCulture, out var level) && level <= awakenLevel)?[1];
        light.Object.Active = name is not null;
        if (name is null || light.Object.Get<Sprite>() is not { } sprite)
            return;
        sprite.Atlas = AssetManager.Instace.LoadUIAtlas(AssetURI.GetUIEffectsPath("AwakeSkill_" + name));
        light.RebuildSpriteList();
        light.Play();
    }
}
