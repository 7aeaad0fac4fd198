/*
 * Lets the player pick a server from the two entered last or from the full list. OnStart fills
 * both parts and listens for LoadComplete, after which the list is built again. A click in either
 * part ends in OnChannelEvent, which corrects the marks on the two top cells, hands the server to
 * the model and closes the window. Marks go by the server's name, so two records of one server
 * count as the same.
 */
namespace Sixfold;

/// <summary>The window with all servers; those entered last stand on top.</summary>
[ForScripts]
[OnTemplate("Login/ChannelWindow")]
public sealed class ChannelController : Component
{
    [Child("LastChannel/Channel1")] UIChannelItemRenderer mLastChannel1;
    [Child("LastChannel/Channel2")] UIChannelItemRenderer mLastChannel2;
    [Child("ScrollView/Layout")] UIListLayoutTiled mLayout;

    LoginModel mModel;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<LoginModel>();
        ShowLast(mLastChannel1, mModel.LastChannel1);
        ShowLast(mLastChannel2, mModel.LastChannel2);
        mLayout.EventHandler = OnChannelEvent;
        this.Observe(mModel, LoginEventType.LoadComplete, OnLoadComplete);
        ShowServers();
    }

    /// <summary>Servers may have opened since the last time.</summary>
    protected override void OnShown()
    {
        // Without a model OnStart has not run yet, and it fills the list itself.
        if (mModel is not null)
            ShowServers();
    }

    /// <summary>
    /// The mark is set before the cell gets its data, because the cell draws from isSelected.
    /// </summary>
    void ShowLast(UIChannelItemRenderer cell, ChannelValue? server)
    {
        cell.eventHandler = OnLastChannelEvent;
        cell.Object.Active = !string.IsNullOrEmpty(server?.name);
        // The one entered last may be gone, and another chosen in its place.
        server?.isSelected = server.name == mModel.ChannelValue.name;
        if (cell.Object.Active)
            cell.Data = server;
    }

    void ShowServers()
    {
        mModel.RefreshChannelList();
        mModel.UpdateSelectChannel(mModel.ChannelValue.name);
        mLayout.DataProvider = mModel.ChannelCollection;
    }

    void OnLoadComplete(object? data) => ShowServers();

    /// <summary>A server may have moved since it was entered.</summary>
    void OnLastChannelEvent(string type, object? data) => OnChannelEvent(type, mModel.GetChannelByName((data as ChannelValue)?.name) ?? data);

    void OnChannelEvent(string type, object? data)
    {
        if (data is not ChannelValue server)
            return;
        Mark(mLastChannel1, server);
        Mark(mLastChannel2, server);
        mModel.SetChannel(server, true);
        Close();
    }

    static void Mark(UIChannelItemRenderer cell, ChannelValue picked)
    {
        // Flips a mark only when it is wrong: with A marked and B picked, A's cell goes off and
        // B's goes on; picking A again redraws nothing.
        if (cell.Data is not ChannelValue server || server.isSelected == (server.name == picked.name))
            return;
        server.isSelected = !server.isSelected;
        cell.InvalidNow();
    }

    public void Close() => PopupManager.RemovePopup(Object, false);
}
