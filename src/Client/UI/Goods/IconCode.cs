namespace Sixfold;

/// <summary>Writes a thing's picture into a text that <see cref="UIAddSpriteAtLabel"/> shows.</summary>
static class IconCode
{
    /// <param name="id">Silver, gold or another <see cref="MajorType"/>.</param>
    public static string OfResource(int id) => $"{{{XmlModel.Get<XmlResourceBaseCell>(id)?.head_icon}}}";

    /// <param name="id">A consumable.</param>
    public static string OfItem(int id) => $"{{{XmlModel.Get<XmlItemDirect>(id)?.head_icon}}}";
}
