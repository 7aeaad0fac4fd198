/*
 * Sends the two requests of the exchange, 25 for an offer and 26 for the exchange itself, and
 * turns their answers into notices for the page. Each answer is stored before observers are told,
 * so they can read it from the model.
 */
namespace Sixfold;

/// <summary>An untrained hero is exchanged for another of the same aptitude.</summary>
[ForScripts]
public sealed class HeroExchangeModel : RemoteModel
{
    public HeroExchangeModel() : base(2, ActionResult.Type.ALERT)
    {
        Answer<HeroExchangeListValue>(25, (reply, request) =>
        {
            HeroExchangeListValue = reply;
            NotifyAnObserver(HeroExchangeType.ON_PUT_HERO_INTO_EXCHANGE_SUCCEED, reply.listvo);
            // Repeated asking uses proc 0 and stays quiet; only a refresh is announced.
            if (request.Int("proc") == 1)
                LabelAlert.Show("刷新成功");
        });
        Answer<HeroExchangeListValue>(26, reply =>
        {
            HeroExchangeListValue = reply;
            NotifyAnObserver(HeroExchangeType.ON_PUT_HERO_EXCHANGE_SUCCEED, null);
        });
    }

    /// <summary>The last answer.</summary>
    public HeroExchangeListValue? HeroExchangeListValue { get; set; }

    /// <param name="proc">1 pays for others.</param>
    public void DoPutHeroIntoExchange(int htid, int dir, int proc) => Send(25, new ASObject { ["htid"] = htid, ["dir"] = dir, ["proc"] = proc });

    /// <summary>
    /// Here dir carries the template number of the hero wanted in return.
    /// </summary>
    public void DoPutHeroExchange(int htid, int heroId) => Send(26, new ASObject { ["htid"] = htid, ["dir"] = heroId });
}
