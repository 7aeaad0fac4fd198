/*
 * Loads the store with command 17, buys with 18 and refreshes with 19, whose reply makes the model
 * load the store again.
 */
namespace Sixfold;

/// <summary>The store that takes god jade.</summary>
public sealed partial class GroupWarModel
{
    public void DoStoreInit() => Ask(17);

    public void DoStoreBuy(int sid, int id) => Send(18, new ASObject { ["sid"] = sid, ["id"] = id });

    public void DoStoreRefresh() => Send(19);

    void AnswerStore()
    {
        Answer<GroupWarStoreValue>(17, GroupWarEventType.GET_STORE_SUCCEED);
        Answer<ASObject>(18, (_, request) =>
        {
            LabelAlert.Show("兑换成功!");
            AudioManager.GetInstance().PlaySound("reward");
            // The bought entry's sid is taken from the request, as the reply isn't read.
            NotifyAnObserver(GroupWarEventType.BUY_STORE_SUCCEED, request.Int("sid"));
        });
        Answer<ASObject>(19, _ =>
        {
            LabelAlert.Show("刷新成功!");
            DoStoreInit();
        });
    }
}
