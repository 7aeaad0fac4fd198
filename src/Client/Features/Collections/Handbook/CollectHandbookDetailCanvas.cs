/*
 * Lists the groups of the chapter selected in the model beside the steps that the number of active
 * groups reaches. A touch on a group asks the model to activate it. On success the group is marked
 * at once and lights fly from its cell to the next step, while the model's later answers replace
 * both lists with fresh values.
 */
namespace Sixfold;

/// <summary>A chapter of the handbook: its groups, and what the number of active ones gives. Each that is activated sends its light over there.</summary>
[ForScripts]
public sealed class CollectHandbookDetailCanvas : Component
{
    const int lights = 3;
    const float between = 0.15f;

    [Child("Left")] UIListScrollView mScroll;
    [Child("Left/ListContent")] UIListContent mGroups;
    [Child("Right")] Grid mSteps;

    readonly CollectActivityModel mModel = ModelManager.GetModel<CollectActivityModel>();

    /// <summary>
    /// The model's SelectedHandbookId and SelectedHandbookType must be set before, as both lists
    /// are read by them.
    /// </summary>
    internal void Show()
    {
        mGroups.eventHandler = OnEventType;
        ShowGroups();
        UpdateActivateNumber();
    }

    protected override void OnCreated()
    {
        this.Observe(mModel, CollectActivityEventType.GET_COLLECT_HANDBOOK_OPEN_INFO_SUCCESS, _ => UpdateActivateNumber());
        this.Observe(mModel, CollectActivityEventType.UPDATE_ACTIVATE_NUMBER, _ => UpdateActivateNumber());
        // The groups are replaced while the player may have scrolled, so the list is filled
        // through KeepPlace.
        this.Observe(mModel, CollectActivityEventType.GET_COLLECT_HANDBOOK_DETAIL_RED_DOT, _ => mScroll.KeepPlace(ShowGroups));
        this.Observe(mModel, CollectActivityEventType.DO_HANDBOOK_ACTIVATING_SUCCESS, group => OnActivated((int)group!));
    }

    void ShowGroups() => mGroups.DataProvider = mModel.GetListHandbookCellByType(mModel.SelectedHandbookId);

    void UpdateActivateNumber()
    {
        mSteps.Object.ShowEach<UICollectAchievementItemRenderer>(mModel.GetListAchievementByType(mModel.SelectedHandbookType));
        mSteps.Place();
    }

    void OnEventType(string type, object? data)
    {
        if (data is not HandbookListCellValue group)
            return;
        mModel.DoHandbookActivating(new ASObject { ["handbook_cell_id"] = group.xmlHandbookCell.id });
    }

    void OnActivated(int id)
    {
        // The answer may concern a group that is not in the present list; then there is nothing to
        // mark.
        if (mGroups.DataProvider?.OfType<HandbookListCellValue>().FirstOrDefault(group => group.xmlHandbookCell.id == id) is not { } activated)
            return;
        (activated.status, activated.isCanActivate) = (1, false);
        mGroups.DataProvider.UpdateItem(activated);
        // The cell is found by holding the very same object, which is why the entry is changed in
        // place and not replaced.
        if (mGroups.Object.GetBelow<UICollectHandbookCellItemRenderer>().Find(cell => cell.Data == activated) is { } from)
            ShowActivityEffect(from.Object);
    }

    /// <summary>The lights go to the number that the player is on his way to; beyond the last one there is none.</summary>
    void ShowActivityEffect(SceneObject from)
    {
        var steps = mSteps.Object.GetBelow<UICollectAchievementItemRenderer>();
        // The steps stand highest first, so the last unreached one is the nearest. With 3 active
        // and steps 6, 4, 2, 0, both 6 and 4 are unreached and 4 is taken. The count is still the
        // one from before the activation, so a step that this group completes is also found.
        if (steps.FindLast(static step => step.Data is CollectAchievementItemValue { IsReached: false }) is not { } next)
            return;
        // The three lights start at 0, 0.15 and 0.3.
        for (var i = 0; i < lights; i++)
            FlyingStrength.Begin(from, next.Dot, i * between);
        // Timed by the first light, which starts without delay; the later ones are not waited for.
        UIDelayCall.Begin(next.Object, FlyingStrength.Duration, next.ShowAchievementEffect);
    }
}
