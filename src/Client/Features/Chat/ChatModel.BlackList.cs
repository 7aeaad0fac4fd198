/*
 * Keeps the player's block list in memory and in the preferences. LoadBlackUser fills it while the
 * model is built, once mBlackKey is set. Receive asks GetBlackUser and drops messages from listed
 * senders. AddBlackUser and RemoveBlackUser save the whole list after a change.
 */
namespace Sixfold;

public sealed partial class ChatModel
{
    public const int MaxBlackuserCount = 30;

    readonly List<ChatBlackUserValue> mBlackuserList = [];

    /// <summary>Each player has a list on each server.</summary>
    readonly string mBlackKey;

    public List<ChatBlackUserValue> BlackuserList => mBlackuserList;

    public ChatBlackUserValue? GetBlackUser(string userid) => mBlackuserList.Find(user => user.userid == userid);

    public void AddBlackUser(string userid, string username)
    {
        if (mBlackuserList.Count >= MaxBlackuserCount)
        {
            LabelAlert.Show("您的黑名单列表已满，请先清理。");
            return;
        }

        if (GetBlackUser(userid) is not null)
            return;
        mBlackuserList.Add(new ChatBlackUserValue { userid = userid, username = username });
        SaveBlackUser();
        LabelAlert.Show("拉黑成功");
    }

    public void RemoveBlackUser(string userid)
    {
        if (GetBlackUser(userid) is { } user && mBlackuserList.Remove(user))
            SaveBlackUser();
    }

    /// <summary>With every change: whoever closes the window leaves no screen.</summary>
    public void SaveBlackUser()
    {
        // Two entries look like 17,Ann|23,Bo. Names are escaped so that a comma or bar in them
        // can't split an entry: a,b becomes a%2Cb. The userid is written as it is.
        Services.Preferences.Set(mBlackKey, string.Join('|', mBlackuserList.Select(user => $"{user.userid},{Uri.EscapeDataString(user.username)}")));
        Services.Preferences.Save();
    }

    void LoadBlackUser()
    {
        // Splitting an empty text gives one empty entry, which has no comma, fails the pattern and
        // is skipped.
        foreach (var entry in Services.Preferences.GetText(mBlackKey).Split('|'))
            if (entry.Split(',') is [var userid, var username, ..])
                mBlackuserList.Add(new ChatBlackUserValue { userid = userid, username = Uri.UnescapeDataString(username) });
    }
}
