/*
 * Shows one pool's icon and ring, and lets GodWishingMainController switch its light through
 * IsLit. The light is put out whenever new data is shown.
 */
namespace Sixfold;

/// <summary>A pool. Tapped, it shows what is in it.</summary>
[ForScripts]
public sealed class UIGodWishingRewardItemRenderer : Cell<GodeWishingRewardItemValue>
{
    [Child("Icon")] Sprite mSprIcon;
    [Child("Bg")] Sprite mSprIconBg;
    [Child("Light")] SceneObject mLight;

    public bool IsLit
    {
        set => mLight.Active = value;
    }

    protected override void Show(GodeWishingRewardItemValue pool)
    {
        (mSprIcon.Picture, mSprIconBg.Picture) = (pool.head, $"Ring_{pool.quality}");
        IsLit = false;
    }

    protected override void OnClick()
    {
        // Things are parted by |, and only what follows the last # is parsed, so "a#b|c#d"
        // previews b and d without their weights.
        if (Record is { } pool)
            RewardPreviewPopup.Show(pool.reward.Split('|').SelectMany(static thing => ResourceValue.ParseAll(thing.Split('#')[^1])).ToList(), info: "许愿可获得以下奖励");
    }
}
