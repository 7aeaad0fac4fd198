namespace Sixfold;

public sealed partial class ShopHeroShowWin
{
    const int anyNews = 1;
    const int newHero = 2;
    const int tenHeroes = 3;

    /// <summary>Wider pictures have no room for the card.</summary>
    const float widest = 0.7f;

    /// <summary>A card for friends elsewhere, until the platform has taken it.</summary>
    [Child("Infomation/ShareMa")] public Button ShareMa;

    /// <summary>One of the texts for an occasion: 1 for any, 2 for one hero, 3 for ten.</summary>
    public static XmlSNSShare? SetShareText(int type)
    {
        var rows = XmlModel.GetAll<XmlSNSShare>().FindAll(row => row.gameid == Config.GameId && row.type == type);
        return rows.Count > 0 ? rows[Services.Random.Next(rows.Count)] : null;
    }

    public void OnShare()
    {
        var (type, log) = mData is [_] ? (newHero, "商城招募：") : (tenHeroes, "商城十连抽：");
        var text = Config.Aspect <= widest ? SetShareText(type) : null;
        ShareMa.Object.Active = text is not null;
        if (text is not null)
        {
            ShareMa.Normal = $"share_{Config.GameId}";
        }
        else
        {
            log += "切换为普通分享 ";
            text = SetShareText(anyNews);
        }

        if (text is null)
            return;
        Logger.Log($"{log}99999|{text.id}");
        PlatformManager.GetInstance().ExtraFunction($"99999|{text.id}");
    }

    public void OnShared() => ShareMa.Object.Active = false;

    public void OnClose()
    {
        OnShared();
        Object.Active = false;
    }
}
