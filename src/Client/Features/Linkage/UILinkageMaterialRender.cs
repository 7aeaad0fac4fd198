namespace Sixfold;

/// <summary>A thing that the next level costs: how many the player has, and how many it takes.</summary>
[ForScripts]
public sealed class UILinkageMaterialRender : UIItemRenderer
{
    [Child] FramedIcon mIcon;
    [Child("Number")] Label mNumber;

    protected override void CommitData()
    {
        if (mData is not ResourceValue need || GoodsLook.Of(need.ToValueByBID()) is not { } look)
            return;
        mIcon.Show(look.Icon, look.Quality, look.Atlas);
        mNumber.Text = CostText.Of(ModelManager.GetModel<GlobalModel>().Owned(need) ?? 0, need.num);
    }

    protected override void OnClick()
    {
        if (mData is ResourceValue need)
            UIGoodsItemRenderer.ShowItem(need.ToValueByBID());
    }
}
