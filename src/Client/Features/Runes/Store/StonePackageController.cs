/*
 * Lists the player's stones by the filters kept in the model and answers the events of the list.
 * Fill is the one place that reads the filters, sets the rows and the empty label, and clears
 * IsInvalid. Filters and lost answers call it directly, while changed stones and a new showing go
 * through CheckDefault, which fills only when IsInvalid is set.
 */
namespace Sixfold;

/// <summary>All stones of the player, also those that heroes wear.</summary>
[ForScripts]
[OnTemplate("Stone/StoneModule", "Package")]
public sealed class StonePackageController : UIScriptBehaviour
{
    [Child("ScrollView")] ScrollView mScroll;
    [Child("ScrollView/Layout")] UIListLayoutVertical mLayout;
    [Child("Menu")] StoneFilters mFilters;
    [Child("NoStoneLabel")] SceneObject mEmpty;

    readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();

    protected override void OnStart()
    {
        mLayout.EventHandler = OnTypeEvent;
        mFilters.Changed = Fill;
        // Once for all that one answer has changed.
        this.Hear<Change<StoneValue>>(_ => UIDelayCall.Begin(Object, 0, CheckDefault));
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => mScroll.KeepPlace(Fill));
        base.OnStart();
        Fill();
    }

    public void OnSell() => Object.Parent?.Find("Seller")?.Active = true;

    protected override void OnShown() => CheckDefault();

    /// <summary>Lists the stones anew when some have changed.</summary>
    public void CheckDefault()
    {
        // Before the start there is nothing to refresh, as OnStart fills the list itself.
        // KeepPlace wraps the filling here, whereas a changed filter calls Fill without it.
        if (mIsStart && mModel.IsInvalid)
            mScroll.KeepPlace(Fill);
    }

    public void OnSmeltSucceed(object? data) => Fill();

    void Fill()
    {
        var stones = mModel.GetStoneByFilter(mModel.SelectSuit, mModel.SelectQuality, mModel.SelectType, mModel.SelectLevel, mModel.SelectStar, false);
        mLayout.DataProvider = stones;
        mEmpty.Active = stones.Count == 0;
        mModel.IsInvalid = false;
    }

    void OnTypeEvent(string type, object? data)
    {
        switch (type, data)
        {
            case (StoneEventType.SHOW_INSERT, _):
                Object.Parent?.Find<Toggle>("Menu/TabInsert")?.IsOn = true;
                break;
            case (StoneEventType.SHOW_REFINE, StoneValue stone):
                // The popup gets this same method as its handler, so its DO_REFINE comes back to
                // the case below.
                StoneRefinePopup.Show(stone, OnTypeEvent);
                break;
            case (StoneEventType.DO_REFINE, ASObject wish):
                // The keys and types must match what StoneRefinePopup puts in: "lock" as a string
                // and "etid" as an int. The casts throw on another type.
                mModel.DoRefineStone((string)wish["lock"]!, (int)wish["etid"]!);
                break;
        }
    }
}
