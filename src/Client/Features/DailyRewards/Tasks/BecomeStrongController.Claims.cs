/*
 * Handles what rows and chests ask for. For a task or achievement, OnListHandler sends the claim
 * and keeps the row in mClaimed; the success event later looks up its reward there and shows the
 * popup. The rest waits until the popup closes: a row that stays is stamped, then fresh data is
 * asked for, with isUpdate keeping the answer from refilling the list over the stamp.
 */
namespace Sixfold;

public sealed partial class BecomeStrongController
{
    const float speed = 1.3f;

    /// <summary>The task or achievement whose reward was asked for.</summary>
    List_taskValue? mClaimed;

    public void OnListHandler(string type, object? data)
    {
        switch (type)
        {
            case BecomeStrongEventType.JUMP_DUNGEON_MODULE:
                GoToElite((List_taskValue)data!);
                break;
            case BecomeStrongEventType.JUMP_MODULE:
                Go(data);
                break;
            case BecomeStrongEventType.RECEIVE_AWARDS:
                mClaimed = (List_taskValue)data!;
                mModel.DoGetTaskAward(mClaimed.id);
                break;
            case BecomeStrongEventType.RECEIVE_ACHIEVEMENT_AWARDS:
                mClaimed = (List_taskValue)data!;
                mModel.DoGetAchievementAward(mClaimed.id);
                break;
            case BecomeStrongEventType.ACTIVE_RECEIVE_AWARD:
                mModel.DoGetScoreAward((int)data!);
                break;
            case BecomeStrongEventType.WOMAN_SAY:
                mKeeper.Say((string)data!);
                break;
        }
    }

    static void Show(string rewards, EventHandler? closed = null) => RewardPopup.Show(ResourceValue.ParseAll(rewards), closed);

    void OnActiveGeneralAward()
    {
        // Nothing is shown when no claim was kept or the task has no row in the table.
        if (mClaimed is { } task && XmlModel.Get<XmlEveryday>(task.id) is { } row)
            Show(row.minor_reward, _ =>
            {
                Stamp(task);
                mModel.DoGetTaskInfo();
            });
    }

    /// <summary>The last stage is stamped and stays, any other makes way for the next one.</summary>
    void OnActiveAchievementAward()
    {
        if (mClaimed is not { } task || XmlModel.Get<XmlAchievement>(task.id) is not { } row)
            return;
        // The stage is an index into the rewards, taken before the popup opens. With "a|b|c",
        // stage 2 is stamped, while 0 and 1 leave isUpdate alone, so the answer can fill the list
        // anew.
        var (stage, rewards) = (UIAchievementItemRenderer.StageOf(row, task), row.reward.Split('|'));
        Show(rewards[stage], _ =>
        {
            if (stage == rewards.Length - 1)
                Stamp(task);
            mModel.DoGetAchievementInfo();
        });
    }

    void Stamp(List_taskValue task)
    {
        // The popup can be closed after this screen is gone.
        if (Object.IsDestroyed)
            return;
        (task.showAni, task.finish, isUpdate) = (1, List_taskValue.Claimed, true);
        mList.DataProvider?.UpdateItem(task);
        Shake();
    }

    void Shake()
    {
        var place = Object.Position;
        // Three moves one after another, the last callback restoring the exact starting place; at
        // speed 1.3 the first takes about 0.031 seconds.
        Step(0.04f, new Vector2(0, -10), () => Step(0.03f, new Vector2(-5, -10), () => Step(0.06f, new Vector2(5, -10), () => Object.Position = place)));

        void Step(float seconds, Vector2 way, Action next) => Move.Begin(Object, seconds / speed, place + way).Ended.AddOnce(next);
    }
}
