/*
 * Lists the notes that FightingModel holds. On start it observes their arrival and keeps asking
 * for them; each answer redraws the window through CommitData, which reads the model's current
 * collection.
 */
namespace Sixfold;

/// <summary>How today's duels went, in words.</summary>
[ForScripts]
[OnTemplate("Fighting/FightingTodayDescWin")]
public sealed class FightingTodayDescWin : SinglePopup<FightingTodayDescWin>
{
    [Child("ScrollView/ListContent")] UIListContent listContent;
    [Child("Nothing")] SceneObject nothing;

    public static void Show() => OpenOne();

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<FightingModel>();
        // Observed before the asking begins, so that no answer arrives unheard.
        this.Observe(model, FightingEventType.FIGHTING_MAIL_INFO_RESULT, _ => InvalidNow());
        this.KeepAsking(model.DoInitializeFightingMailInfo);
        base.OnStart();
    }

    protected override void CommitData()
    {
        var notes = ModelManager.GetModel<FightingModel>().mFightingMailInfoListContent;
        nothing.Active = notes.Count == 0;
        listContent.DataProvider = notes;
    }
}
