namespace Sixfold;

/// <summary>A few words about the game, for the player's friends elsewhere. The platform sends them.</summary>
[ForScripts]
[OnTemplate("Setting/SharePopup")]
public sealed class SharePopup : SinglePopup<SharePopup>
{
    const int newHero = 2;

    [Child("LabelPanel/ScrollView/ShareLabel")] Label mShareLabel;

    public EventHandler? CloseHandler;

    int mType;
    string mExt = "";
    int mSelected;
    string mText = "";

    /// <param name="type">The occasion: 1 for any, 3 for ten heroes, 2 for one, who has a name.</param>
    /// <param name="ext">That name.</param>
    /// <param name="closeHandler">Called when the popup is gone.</param>
    public static void Show(int type, string ext, EventHandler? closeHandler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mType, popup.mExt, popup.CloseHandler) = (type, ext, closeHandler);
        popup.InvalidNow();
    }

    protected override void OnStart()
    {
        mText = mShareLabel.Text;
        base.OnStart();
    }

    protected override void CommitData()
    {
        var rows = XmlModel.GetAll<XmlSNSShare>().FindAll(row => row.gameid == Config.GameId && row.type == mType);
        if (rows.Count == 0)
            return;
        var row = rows[Services.Random.Next(rows.Count)];
        mSelected = row.id;
        if (row.type is not (>= 1 and <= 3))
            return;
        mText = row.push_desc
            .Replace("{0}", ModelManager.GetModel<LoginModel>().ChannelValue?.name)
            .Replace("{1}", GlobalModel.GetUser().nickname)
            .Replace("{2}", row.type == newHero ? mExt : "");
        mShareLabel.Text = Label.Literal(mText);
    }

    public void Share()
    {
        PlatformManager.GetInstance().ExtraFunction($"99999|{mSelected}|{mText}");
        Close();
    }

    protected override void OnClosed() => CloseHandler?.Invoke(null);
}
