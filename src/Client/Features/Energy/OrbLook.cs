namespace Sixfold;

/// <summary>What an orb looks like, and what is written about it.</summary>
static class OrbLook
{
    /// <summary>Kinds that are no more than food, or only good for an exchange, and the one of the elements.</summary>
    public const int Element = 6;
    public const int Food = 7;
    public const int Exchange = 8;

    /// <summary>Lets the orb of that effect burn in the sprite of the animation.</summary>
    public static void Burn(this UIAnimation flame, string effect, string prefix)
    {
        flame.Object.Get<Sprite>()!.Atlas = AssetManager.Instace.LoadUIAtlas(AssetURI.GetUIEffectsPath(effect));
        flame.prefix = prefix;
        flame.RebuildSpriteList();
        flame.Play();
    }

    public static void Burn(this UIAnimation flame, XmlZhenqi row) => flame.Burn(row.head_icon, row.head_icon);

    public static string TypeOf(XmlZhenqi row) => row.minor_type == Element ? "元素型" : row.minor_display + "型";

    /// <summary>What it gives at a level. Food has only experience to give.</summary>
    public static string GainOf(XmlZhenqi row, int level) => row.minor_type == Food ? $"+{row.value_exp}" : GenuineAlert.SetBaseAttrl(row.base_attrl, level);

    public static string CaptionOf(XmlZhenqi row) => row.minor_type == Exchange ? "用于兑换" : row.minor_display + "：";
}
