/*
 * Shows the announcement that comes before login, with the samples supplying the reply as text.
 * Open shows the screen and returns its model, and ToAll or ToVersion passes the text to one of
 * the model's two callbacks. A reply is a row of fields parted by asterisks, so an empty field
 * still needs its asterisk to keep the later ones in place. Agreement stands apart and adds the
 * protocol window as a popup.
 */
namespace Sixfold.Workbench.Samples;

static class PreLogin
{
    const string notice = "PreAnnouncement/PreAnnouncementModule";
    /// <summary>
    /// Twelve numbered lines joined by line breaks, long enough to fill the notice. The text must
    /// hold no asterisk, because it is set inside replies where one would begin a new field.
    /// </summary>
    static readonly string changes = string.Join('\n', Enumerable.Range(1, 12).Select(static i => $"{i}. 第{i}座戏台整修一新，登台的武将多得一份赏钱"));

    [Sample(notice, "short")]
    static void Short(ClientHost host) => ToAll(host, "1*0****亲爱的玩家：\n墨山服将于今晚八点开启，欢迎登台。********1");

    [Sample(notice, "long")]
    static void Long(ClientHost host) =>
        ToVersion(host, $"1*0****服务器正在维护，请稍后再来。*全部服务器*2026年5月21日 06:00 至 08:00*{changes}*铜钱 × 50000，体力丹 × 5*0*1**0");

    [Sample(notice, "update")]
    static void Update(ClientHost host) => ToVersion(host, "0*1*https://example.org/get*1*1.2.0*新的一幕已经开演。*全部服务器**新增玩法「长明灯」，每晚八点开启**0*1**0");

    [Sample(notice, "update in two ways")]
    static void TwoWays(ClientHost host) => ToVersion(host, $"0*1*https://example.org/get*0*1.2.0*新的一幕已经开演。***{changes}**0*0*https://example.org/file*1");

    [Sample(notice, "maintenance with an update")]
    static void Both(ClientHost host) => ToVersion(host, $"1*1*https://example.org/get*1*1.2.0*服务器正在维护，请稍后再来。*全部服务器*2026年5月21日 06:00 至 08:00*{changes}*铜钱 × 50000**0*https://example.org/file*1");

    [Sample("Login/ProtocolWindow")]
    static void Agreement(ClientHost host) => PopupManager.AddPopup(AssetManager.Instace.LoadAtModule("ProtocolWindow", "Login")!.Make(), true, true);

    static void ToAll(ClientHost host, string reply) => Open(host).FrontRequestCallback(reply);

    static void ToVersion(ClientHost host, string reply) => Open(host).RequestCallback(reply);

    /// <summary>
    /// The tick after Show comes before the model is returned, so the screen is up when the caller
    /// hands in its reply.
    /// </summary>
    static PreAnnouncementModel Open(ClientHost host)
    {
        var model = ModelManager.GetModel<PreAnnouncementModel>();
        // Nothing is asked; the samples answer.
        model.type = -1;
        PreAnnouncementController.Show();
        host.Tick();
        return model;
    }
}
