namespace Sixfold;

/// <summary>The two servers that this device entered last, under its preferences; the older one's keys end in "2".</summary>
static class SavedServers
{
    public static ChannelValue Read(string ending = "")
    {
        var preferences = Services.Preferences;
        return new ChannelValue
        {
            name = Uri.UnescapeDataString(preferences.GetText("channelName" + ending)),
            host = preferences.GetText("channelHost" + ending),
            port = preferences.GetInt("channelPort" + ending),
            flag = preferences.GetInt("channelFlag" + ending),
        };
    }

    /// <summary>The player has entered the chosen server.</summary>
    public static void Remember(LoginModel model)
    {
        if (model.LastChannel1 is { name: { Length: > 0 } name } last && name != model.ChannelValue.name)
            Write(last, "2");
        Write(model.ChannelValue, "");
        Services.Preferences.Save();
    }

    static void Write(ChannelValue server, string ending)
    {
        var preferences = Services.Preferences;
        preferences.Set("channelName" + ending, Uri.EscapeDataString(server.name ?? ""));
        preferences.Set("channelHost" + ending, server.host ?? "");
        preferences.Set("channelPort" + ending, server.port);
        preferences.Set("channelFlag" + ending, server.flag);
    }
}
