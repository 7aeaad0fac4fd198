namespace Sixfold;

/// <summary>Dresses a row of the festival's shop for the season.</summary>
[ForScripts]
[OnTemplate("FestivalActivity/FestivalActivityShopItemRenderer")]
public sealed class FestivalActivityShopItemRenderer : Component
{
    [Child] Sprite mBg;
    [Child("Get")] Button mBtn;

    protected override void OnStart()
    {
        mBg.Show(FestivalSeason.Canvas);
        FestivalSeason.Dress(mBtn, "btn_disable");
    }
}
