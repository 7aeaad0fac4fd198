/*
 * Fills the list with the costumes that DressModel holds in reserve, and fills it again when one
 * is put on, taken off or arrives. A tap either asks the model to put the costume on or opens its
 * popup; the list itself changes only with the model's event.
 */
namespace Sixfold;

/// <summary>The costumes that nobody wears.</summary>
[ForScripts]
public sealed class DressListController : Component
{
    [Child("ScrollView/ListContent")] UIListContent mList;
    [Child("Label")] SceneObject mEmpty;

    readonly DressModel mModel = ModelManager.GetModel<DressModel>();

    protected override void OnStart()
    {
        mList.eventHandler = OnListEvent;
        this.Observe(mModel, DressEventType.SETUP_SUCCEED, _ => Fill());
        this.Observe(mModel, DressEventType.SETDOWN_SUCCEED, _ => Fill());
        this.Observe(mModel, DressModel.ARRIVED, _ => Fill());
        Fill();
    }

    protected override void OnShown() => mList.InvalidAnimateNow(1);

    void Fill()
    {
        // The same result feeds the list and the empty sign, so the two agree.
        var dresses = mModel.GetBackupDresses();
        mList.DataProvider = dresses;
        mEmpty.Active = dresses.Count == 0;
    }

    void OnListEvent(string type, object? data)
    {
        var dress = (EquipDressValue)data!;
        if (type == DressEventType.SETUP_DRESS)
            mModel.DoSetup(dress.etid);
        else
            DressPopup.Show(dress, DressPopup.Strengthen | DressPopup.Confirm, (answer, _) =>
            {
                // Other answers need nothing done here.
                if (answer == GlobalEventType.DRESS_STRENGTHEN)
                    DressStrengthenPopup.Show(dress);
            });
    }
}
