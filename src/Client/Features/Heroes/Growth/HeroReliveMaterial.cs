/*
 * Shows one needed thing as a framed icon with a number, and opens its description on a touch.
 * SetIcon and SetNumber only change the look; SetItem decides what a touch shows, so a caller has
 * to set both for the same thing.
 */
namespace Sixfold;

/// <summary>A small picture of something that is needed. Touching it tells about the thing.</summary>
[ForScripts]
public sealed class HeroReliveMaterial : Component
{
    public Sprite color;
    public Sprite border;
    public Sprite icon;
    public Label number;

    int mType;
    object? mData;

    public void SetIcon(string name, int quality, int type)
    {
        var atlas = type switch
        {
            MajorType.Equip or MajorType.Dress => "EquipIcon",
            MajorType.Treasure => "TreasureIcon",
            MajorType.Direct => "DirectIcon",
            MajorType.Hero => "HeadIcon",
            _ => null,
        };
        // An unknown type leaves the former picture standing, colour and border included.
        if (atlas is null)
            return;
        color.Picture = $"frame_color_{quality}";
        border.Picture = type == MajorType.Hero ? $"hero_frame_{quality}" : $"item_frame_{quality}";
        icon.Atlas = AssetManager.Instace.LoadCommonAtlas(atlas);
        icon.Picture = name;
    }

    public void SetNumber(string text, Colour colour)
    {
        number.Text = text;
        number.Tint = colour;
    }

    public void SetActive(bool active) => Object.Active = active;

    /// <summary>What a touch tells about.</summary>
    public void SetItem(int id, int type)
    {
        mType = type;
        // The values are made here with little more than an id, enough to name the thing. An
        // unknown type keeps the former value.
        mData = type switch
        {
            MajorType.Equip or MajorType.Dress => new EquipValue { item_id = id },
            MajorType.Treasure => new TreasureValue { item_id = id },
            MajorType.Direct => new DirectValue { item_id = id, num = ModelManager.GetModel<GlobalModel>().GetDirectCountByID(id) },
            MajorType.Hero => new HeroValue { hero_id = id },
            _ => mData,
        };
        // Removing first keeps one handler however often SetItem is called on the same picture;
        // otherwise a touch would open the description several times.
        Object.Clicked.Remove(OnClickItem);
        Object.Clicked.Add(OnClickItem);
    }

    public void OnClickItem()
    {
        // Equipment and dresses get their data in SetItem, but a touch on them shows nothing.
        if (mType is MajorType.Hero or MajorType.Direct or MajorType.Treasure)
            UIGoodsItemRenderer.ShowItem(mData);
    }
}
