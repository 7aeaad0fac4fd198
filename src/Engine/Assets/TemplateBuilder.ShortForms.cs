/*
 * Deals with field texts that carry more than one plain value, and with widgets that have no
 * written size. Set asks SetShortForm before it looks up the component's fields: true ends the
 * matter, false lets the usual lookup go on.
 */
namespace Sixfold.Engine;

sealed partial class TemplateBuilder
{
    /// <summary>Fields that say more than one value: "Module/Atlas:name" for pictures, "+1" for a panel's depth, a colour for an outline.</summary>
    bool SetShortForm(Component component, string name, string value)
    {
        switch (component, name)
        {
            case (Sprite sprite, "picture"):
                sprite.Picture = TakeAtlas(sprite, value);
                return true;
            case (Button button, "normal" or "hover" or "pressed" or "disabled"):
                var sprite2 = button.Object.Get<Sprite>()!;
                var picture = TakeAtlas(sprite2, value);
                // The case's name is also the field's name. All four pictures share the sprite's
                // one atlas, so an atlas written with any of them replaces it for the others.
                ComponentFields.Of(typeof(Button)).Find(name)!.Set!(button, picture);
                if (name == "normal")
                    sprite2.Picture = picture;
                return true;
            case (Panel panel, "depth"):
                // Removed first, so that a plain "5" also ends an earlier "+1". The plain number
                // then returns false and goes to the panel's own field.
                panel.Object.Get<RelativeDepth>()?.Destroy();
                if (!value.StartsWith('+'))
                    return false;
                Set(Add(nameof(RelativeDepth), panel.Object)!, "above", value);
                return true;
            case (Label label, "outline") when Colour.TryParse(value, out var colour):
                label.HasOutline = true;
                label.OutlineColour = colour;
                return true;
            default:
                return false;
        }
    }

    /// <summary>The picture's name; the atlas before it goes to the sprite.</summary>
    string TakeAtlas(Sprite sprite, string value)
    {
        var colon = value.LastIndexOf(':');
        if (colon >= 0)
            sprite.Atlas = Assets.Load<Atlas>(Assets.AtlasPath(value[..colon]));
        // "Shop/Icons:coin" loads the atlas "Shop/Icons" and gives "coin". Without a colon the
        // index is -1, so the whole text is the name and the sprite keeps its atlas.
        var picture = value[(colon + 1)..];
        if (picture.Length > 0 && sprite.Atlas?.Find(picture) is null)
            Problem($"{sprite.Object.FullPath} finds no picture \"{value}\"");
        return picture;
    }

    static void UseNaturalSize(SceneObject place)
    {
        var size = place.Get<Widget>() switch
        {
            Sprite sprite => sprite.Atlas?.SizeOf(sprite.Picture) ?? Vector2.Zero,
            Picture picture => picture.Image?.Size ?? Vector2.Zero,
            _ => Vector2.Zero,
        };
        // Zero means that no picture was found, and the widget keeps the size it has.
        if (size != Vector2.Zero)
            place.Get<Widget>()!.Size = size;
    }
}
