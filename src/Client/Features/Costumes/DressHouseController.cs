/*
 * Lists the costumes to collect and sums up what the collected ones give. OnStart chooses the rows
 * once; afterwards events from DressModel and GlobalModel only redraw them and the sum. Taps in a
 * cell come to OnListEvent, which opens the fitting dialog.
 */
namespace Sixfold;

/// <summary>All costumes for the player's own hero, with what collecting them gives to everybody in the line-up.</summary>
[ForScripts]
public sealed class DressHouseController : Component
{
    const int lines = 6;

    [Child("ScrollView/Layout")] UIListLayout mList;
    [Child("Sum/Grid")] Grid mSums;

    readonly DressModel mModel = ModelManager.GetModel<DressModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    ListCollection mDresses = new();

    protected override void OnStart()
    {
        // Only costumes marked for show and made for the player's sex get in, and since the sum is
        // taken from the same collection, others add nothing to it.
        mDresses = new ListCollection(XmlModel.GetAll<XmlDress>().Where(static dress => dress.if_show == 1 && dress.gender == GlobalModel.GetUser().sex).ToArray());
        mList.EventHandler = OnListEvent;
        mList.DataProvider = mDresses;
        this.Observe(mModel, DressEventType.SETUP_SUCCEED, _ => Draw());
        this.Observe(mModel, DressEventType.SETDOWN_SUCCEED, _ => Draw());
        this.Observe(mModel, DressModel.RAISED, _ => Draw());
        this.Observe(mGlobalModel, GlobalEventType.ANSWER_LOST, _ => Draw());
        InitSumBuff();
    }

    void Draw()
    {
        // The copy keeps the loop independent of the collection that UpdateItem works on.
        foreach (var dress in mDresses.OfType<XmlDress>().ToList())
            mDresses.UpdateItem(dress);
        InitSumBuff();
    }

    void InitSumBuff()
    {
        // Costumes that the player once had still count, even if they are gone now.
        var gains = mDresses.OfType<XmlDress>().Where(mGlobalModel.HasCollected).SelectMany(mGlobalModel.GainsOf);
        mSums.Object.ShowEach<HeroBuffLabelItemRenderer>(CollectionSum.Of(gains, lines));
        mSums.Place();
    }

    /// <summary>
    /// Any event other than trying and asking for the source is taken as a wish to upgrade.
    /// </summary>
    static void OnListEvent(string type, object? data)
    {
        if (data is not XmlDress dress)
            return;
        if (type == DressEventType.CLICK_TRY)
            DressTry.Show(dress);
        else if (type == DressEventType.CLICK_OUTPUT)
            DressOutput.Show(dress);
        else
            DressBuffUpController.Show(dress.id);
    }
}
