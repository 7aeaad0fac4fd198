namespace Sixfold;

/// <summary>A pool. Tapped, it shows what is in it.</summary>
[ForScripts]
public sealed class UIGodWishingRewardItemRenderer : Cell<GodeWishingRewardItemValue>
{
    const int rewardDepth = 95;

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
        if (Record is { } pool)
            RewardPopup.Show([.. pool.reward.Split('|').SelectMany(static thing => ResourceValue.ParseAll(thing.Split('#')[^1]))], null, "许愿可获得以下奖励", rewardDepth, 0, "确 定");
    }
}
