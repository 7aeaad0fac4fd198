namespace Sixfold;

/// <summary>Effects of fights, by their number.</summary>
static class BattleEffects
{
    /// <summary>Stands under the parent with the size that its template gives it, ready to play; none when nobody has drawn it.</summary>
    public static UIMovableSpriteAnimation? Make(string id, SceneObject parent)
    {
        if (AssetManager.Instace.LoadResources<Template>(AssetURI.GetEffectPath(id)) is not { } template)
            return null;
        var made = template.Make(parent);
        if (made.Get<UIMovableSpriteAnimation>() is not { } effect)
        {
            made.Destroy();
            return null;
        }

        effect.RebuildSpriteList();
        return effect;
    }

    public static void Prepare(string id)
    {
        if (AssetManager.Instace.LoadResources<Template>(AssetURI.GetEffectPath(id)) is { } template)
            Prepare(template.Tree);
    }

    /// <summary>Has the pictures of all effects in it decoded on other threads.</summary>
    public static void Prepare(SceneObject tree)
    {
        foreach (var effect in tree.GetBelow<UIAnimation>())
            effect.Object.Get<Sprite>()?.Atlas?.FramesOf(effect.prefix);
    }
}
