using System.Globalization;

namespace Sixfold;

/// <summary>A card for gold that gives something at each of many levels and on each of thirty days.</summary>
[ForScripts]
public sealed class SpecialMonthCardModel : RemoteModel
{
    public const string ON_OPEN_SPECIAL_MONTH_CARD_SUCCEED = "OnOpenSpecialMonthCardSucceed";

    const int byLevel = 1;
    const int byDay = 2;

    public SpecialMonthCardModel() : base(24, ActionResult.Type.LABEL)
    {
        Answer<SpecialMonthCardOpenInfoValue>(50, OnOpened);
        Answer<ASObject>(51, OnClaimed);
        Answer<ASObject>(64, _ =>
        {
            LabelAlert.Show("购买成功");
            DoOpenSpecialMonthCard();
        });
    }

    public SpecialMonthCardOpenInfoValue Info { get; private set; } = new();

    [FirstQuestion(ModuleName.SpecialMonthCard)]
    static void AskFirst() => ModelManager.GetModel<SpecialMonthCardModel>().DoOpenSpecialMonthCard();

    [Waits(ModuleName.SpecialMonthCard)]
    static bool IsSomethingWaiting() => ModelManager.GetModel<SpecialMonthCardModel>() is var card && (card.IsWaiting(true) || card.IsWaiting(false));

    public void DoOpenSpecialMonthCard() => Ask(50);

    /// <param name="type">1 for a level, 2 for a day.</param>
    public void DoGetSpecialMonthCard(int type, int id) => Send(51, new ASObject { ["type"] = type, ["id"] = id });

    public void DoBuySpecialMonthCard() => Send(64);

    /// <summary>What has been claimed comes last.</summary>
    internal List<SpecialMonthCardItemValue> Rows(bool ofLevels) => [.. (ofLevels
        ? XmlModel.GetAll<XmlMonthBallLv>().Select(row => Row(row, row.lv, Info.lv_award, GlobalModel.GetUser().level))
        : XmlModel.GetAll<XmlMonthBallDay>().Select(row => Row(row, row.day, Info.day_award, Info.day))).OrderBy(static row => row.status == 2).ThenBy(static row => row.id)];

    internal bool IsWaiting(bool ofLevels) => Info.day > 0 && Rows(ofLevels).Exists(static row => row.status == 1);

    internal void Claim(SpecialMonthCardItemValue row) => DoGetSpecialMonthCard(row.xml is XmlMonthBallLv ? byLevel : byDay, row.id);

    SpecialMonthCardItemValue Row(object xml, int need, string claimed, int reached) => new()
    {
        xml = xml, id = need, status = claimed.Split(',').Contains(need.ToString(CultureInfo.InvariantCulture)) ? 2 : Info.day > 0 && reached >= need ? 1 : 0,
    };

    void OnOpened(SpecialMonthCardOpenInfoValue info)
    {
        Info = info;
        NotifyAnObserver(ON_OPEN_SPECIAL_MONTH_CARD_SUCCEED, null);
    }

    void OnClaimed(ASObject reply, ASObject request)
    {
        if (Rows(request.Int("type") == byLevel).Find(row => row.id == request.Int("id")) is { } row)
            RewardPopup.Show(ResourceValue.ParseAll(row.Gift));
        DoOpenSpecialMonthCard();
    }
}
