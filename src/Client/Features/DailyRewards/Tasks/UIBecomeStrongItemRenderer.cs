namespace Sixfold;

/// <summary>A way to grow, with the heroes or things that it is about.</summary>
[ForScripts]
[OnTemplate("BecomeStrong/BecomeStrongItemRenderer")]
public sealed class UIBecomeStrongItemRenderer : Cell<List_StrongValue>
{
    /// <summary>Where the words stand over the things, and where they stand alone.</summary>
    const int above = -26;
    const int middle = -58;

    [Child("InfoLabel")] Label mInfoLabel;
    [Child("GoBtn")] Button mGoBtn;
    [Child("Canvas")] ScrollView mScrollView;
    [Child("Canvas/List")] Grid mGrid;

    XmlBestrong? Row => XmlModel.Get<XmlBestrong>(Record?.id ?? 0);

    protected override void Show(List_StrongValue way)
    {
        if (Row is not { } row)
            return;
        mInfoLabel.Text = row.item_info;
        if (GlobalModel.GetUser().level >= row.level_limit)
            mGoBtn.Offer("前往");
        else
            mGoBtn.Refuse(ButtonState.OpensAt(row.level_limit));
        var things = row.show_icon == 1 ? way.reward ?? [] : [];
        RewardCells.Fill(mGrid, things);
        // A touch tells it.
        foreach (var goods in mGrid.Object.GetBelow<UIGoodsItemRenderer>())
            goods.GoodName.Object.Active = false;
        mScrollView.Reset();
        mInfoLabel.Object.Y = things.Count > 0 ? above : middle;
    }

    public void OnGo() => eventHandler?.Invoke(BecomeStrongEventType.JUMP_MODULE, Row);

    public void OnAsk() => eventHandler?.Invoke(BecomeStrongEventType.WOMAN_SAY, Row?.info);
}
