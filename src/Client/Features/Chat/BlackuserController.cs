/*
 * Lists the blocked users and lets the player take one off after a question. The view works on a
 * ListCollection made from ChatModel's list, and a removal goes to both: to the collection for the
 * view, to the model for storage.
 */
namespace Sixfold;

/// <summary>Whose messages the player doesn't want to read, to take them off that list.</summary>
[ForScripts]
[OnTemplate("Blackuser/BlackuserModule")]
public sealed class BlackuserController : Controller
{
    [Child("Center/ScrollView/Layout")] UIListLayout mList;
    [Child("Center/Empty")] SceneObject mEmpty;

    ChatModel mModel;
    ListCollection mUsers = [];

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<ChatModel>();
        mUsers = new ListCollection(mModel.BlackuserList);
        mList.EventHandler = OnRemoveItem;
        mList.DataProvider = mUsers;
        ShowEmpty();
        base.OnStart();
    }

    [NotForScripts]
    public void OnRemoveItem(string type, object? data)
    {
        if (data is not ChatBlackUserValue user)
            return;
        Alert.Ask($"是否将{ChatText.Name(user.username)}在黑名单中移除？", () =>
        {
            // The model removes by userid and saves by itself. ShowEmpty counts mUsers, so it has
            // to come after the removal.
            mUsers.Remove(user);
            mModel.RemoveBlackUser(user.userid);
            ShowEmpty();
        });
    }

    public void OnClickClose() => ModuleManager.Hide(Object, true);

    void ShowEmpty() => mEmpty.Active = mUsers.Count == 0;
}
