/*
 * Binds the shared feast page to the first week's model and tables. Requests leave through
 * AskInfo, AskRed and Take, the model answers with events, and Hear routes these to the handlers
 * inherited from FeastController. RowsOf turns an info answer into rows, choosing gifts or tasks
 * by the list type that the model copied from the request.
 */
namespace Sixfold;

/// <summary>The carnival of the first week.</summary>
[ForScripts]
[OnTemplate("SevenDay/SevenDayModule")]
public sealed class SevenDayController : FeastController
{
    SevenDayModel mModel;

    protected override string Feature => ModuleName.SevenDay;

    protected override SevenDayRedVO? Red => mModel.SevenDayRed;

    protected override XmlSeven? Names(int day) => XmlModel.Get<XmlSeven>(day);

    /// <summary>
    /// A tab that is not named here falls through to 4, so another tab needs its own case before
    /// the last.
    /// </summary>
    protected override int TypeOf(Toggle tab) => tab == mTabAward ? Welfare : tab == mTabDay1 ? 2 : tab == mTabDay2 ? 3 : 4;

    protected override void Hear()
    {
        // Red, AskInfo, AskRed and Take dereference mModel, so none of them may run before this.
        mModel = ModelManager.GetModel<SevenDayModel>();
        this.Observe(mModel, SevenDayEventType.GET_SEVENDAYINFO_RESULT, info => OnInfo((SevenDayInfoVO)info!));
        this.Observe(mModel, SevenDayEventType.GET_SEVENDAYAWARD_RESULT, _ => OnTaken());
        this.Observe(mModel, SevenDayEventType.GET_SEVENDAYRED_RESULT, _ => OnRed());
        this.Observe(mModel, SevenDayEventType.ENDED, _ => OnEnded());
    }

    protected override void AskInfo(ASObject list) => mModel.DoGetSevenDayInfoRequest(list);

    protected override void AskRed() => mModel.DoGetSevenDayRedRequest();

    protected override void Take(ASObject thing) => mModel.DoGetSevenDayAwardRequest(thing);

    protected override XmlSell? SaleOf(int id) => XmlModel.Get<XmlSell>(id);

    /// <summary>The gift of the day comes last, and stands first.</summary>
    protected override IEnumerable<object> RowsOf(SevenDayInfoVO info) => info.type == Welfare
        ? info.info.AsEnumerable().Reverse().Select(static gift => Gift(gift, XmlModel.Get<XmlLoginGift>(gift.id), ResourceValue.ParseAll)).OfType<ASObject>()
        : info.info.Select(static task => Goal(task, XmlModel.Get<XmlTarget>(task.id), ResourceValue.ParseAll)).OfType<ASObject>();
}
