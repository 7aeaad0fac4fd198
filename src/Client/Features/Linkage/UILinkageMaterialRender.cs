namespace Sixfold;

/// <summary>A thing that the next level costs: how many the player has, and how many it takes.</summary>
[ForScripts]
public sealed class UILinkageMaterialRender : Cell<ResourceValue>
{
    [Child] FramedIcon mIcon;
    [Child("Number")] Label mNumber;

    protected override void Show(ResourceValue need)
    {
        if (GoodsLook.Of(need.ToValueByBID()) is not { } look)
            return;
        mIcon.Show(look.Icon, look.Quality, look.Atlas);
        mNumber.Text = CostText.Of(Owned(need), need.num);
    }

    protected override void OnClick()
    {
        if (Record is { } need)
            UIGoodsItemRenderer.ShowItem(need.ToValueByBID(Owned(need)));
    }

    static long Owned(ResourceValue need) => ModelManager.GetModel<GlobalModel>().Owned(need) ?? 0;
}
