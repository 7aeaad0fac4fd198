/*
 * Keeps the server's last word on the card and derives from it which levels and days can be
 * claimed. OnOpened replaces Info and tells the page; Rows joins Info with the gift tables, and
 * the counts and dots follow from Rows. Claims and purchases don't alter Info themselves but ask
 * the server again. Scripts may overrule the dots until that answer comes.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>A card for gold that gives something at each of many levels and on each of thirty days.</summary>
[ForScripts]
public sealed class SpecialMonthCardModel : RemoteModel
{
    /// <summary>
    /// The values of "type" in request 51; OnClaimed reads them back from the request to find the
    /// row.
    /// </summary>
    const int byLevel = 1;
    const int byDay = 2;

    /// <summary>What scripts want of the tabs' dots until the server's next answer.</summary>
    bool? mLevelsDot;
    bool? mDaysDot;
    /// <summary>
    /// Never reset, so scripts hear of it once in the life of the model.
    /// </summary>
    bool mIsEmptyTold;

    public SpecialMonthCardModel() : base(24, ActionResult.Type.LABEL)
    {
        Answer<SpecialMonthCardOpenInfoValue>(50, OnOpened);
        Answer<ASObject>(51, OnClaimed);
        Answer<ASObject>(64, _ =>
        {
            NotifyAnObserver(SpecialMonthCardType.ON_BUY_SPECIAL_MONTH_CARD_SUCCEED);
            LabelAlert.Show("购买成功");
            Questions.AskAgain(DoOpenSpecialMonthCard);
        });
    }

    public SpecialMonthCardOpenInfoValue Info { get; private set; } = new();

    /// <summary>How many levels, days and both together can be claimed.</summary>
    public int counts1 => Count(true);
    public int counts2 => Count(false);
    public int counts => counts1 + counts2;

    /// <summary>
    /// What a script has set wins even when false: after SetToggle1RedDot(false) the dot stays off
    /// though counts1 is 3.
    /// </summary>
    public bool Toggle1RedDot => mLevelsDot ?? counts1 > 0;
    public bool Toggle2RedDot => mDaysDot ?? counts2 > 0;

    [FirstQuestion(ModuleName.SpecialMonthCard)]
    static void AskFirst() => ModelManager.GetModel<SpecialMonthCardModel>().DoOpenSpecialMonthCard();

    /// <summary>
    /// Goes by the counts alone, so dots set by scripts make no difference here.
    /// </summary>
    [Waits(ModuleName.SpecialMonthCard)]
    static bool IsSomethingWaiting() => ModelManager.GetModel<SpecialMonthCardModel>().counts > 0;

    public void DoOpenSpecialMonthCard() => Ask(50);

    /// <param name="type">1 for a level, 2 for a day.</param>
    public void DoGetSpecialMonthCard(int type, int id) => Send(51, new ASObject { ["type"] = type, ["id"] = id });

    public void DoBuySpecialMonthCard() => Send(64);

    public void SetToggle1RedDot(bool isOn) => mLevelsDot = isOn;

    public void SetToggle2RedDot(bool isOn) => mDaysDot = isOn;

    public void SetSpecailMonthCardRedDot()
    {
        if (mIsEmptyTold)
            return;
        mIsEmptyTold = true;
        NotifyAnObserver(SpecialMonthCardType.ON_SET_SPECIAL_MONTH_CARD_REDDOT);
    }

    /// <summary>What has been claimed comes last.</summary>
    internal List<SpecialMonthCardItemValue> Rows(bool ofLevels) => [.. (ofLevels
        ? XmlModel.GetAll<XmlMonthBallLv>().Select(row => Row(row, row.lv, Info.lv_award, GlobalModel.GetUser().level))
        : XmlModel.GetAll<XmlMonthBallDay>().Select(row => Row(row, row.day, Info.day_award, Info.day))).OrderBy(static row => row.status == 2).ThenBy(static row => row.id)];

    internal void Claim(SpecialMonthCardItemValue row) => DoGetSpecialMonthCard(row.xml is XmlMonthBallLv ? byLevel : byDay, row.id);

    /// <summary>
    /// Without the card nothing counts, and the tables needn't be walked.
    /// </summary>
    int Count(bool ofLevels) => Info.day > 0 ? Rows(ofLevels).Count(static row => row.status == 1) : 0;

    /// <summary>
    /// Claimed is tested first and compares whole entries, so "20,30" doesn't contain 2. With that
    /// text, level 35 and an owned card, 20 gives 2, 35 gives 1 and 40 gives 0. Without the card,
    /// what isn't claimed gives 0.
    /// </summary>
    SpecialMonthCardItemValue Row(object xml, int need, string claimed, int reached) => new()
    {
        xml = xml, id = need, status = claimed.Split(',').Contains(need.ToString(CultureInfo.InvariantCulture)) ? 2 : Info.day > 0 && reached >= need ? 1 : 0,
    };

    void OnOpened(SpecialMonthCardOpenInfoValue info)
    {
        (Info, mLevelsDot, mDaysDot) = (info, null, null);
        // Told after Info is replaced and the scripts' dots are dropped, since observers read both
        // from the model.
        NotifyAnObserver(SpecialMonthCardType.ON_OPEN_SPECIAL_MONTH_CARD_SUCCEED, null);
    }

    void OnClaimed(ASObject reply, ASObject request)
    {
        // The gift is looked up by the request's type and id, because a level and a day can share
        // a number. If no row matches, no popup appears.
        if (Rows(request.Int("type") == byLevel).Find(row => row.id == request.Int("id")) is { } row)
            RewardPopup.Show(ResourceValue.ParseAll(row.Gift));
        NotifyAnObserver(SpecialMonthCardType.ON_GET_SPECIAL_MONTH_CARD_SUCCEED, request);
        // Info still dates from before this claim, so the one row counted is the one just claimed.
        // Asking again must therefore come after this test.
        if (counts == 1)
            SetSpecailMonthCardRedDot();
        Questions.AskAgain(DoOpenSpecialMonthCard);
    }
}
