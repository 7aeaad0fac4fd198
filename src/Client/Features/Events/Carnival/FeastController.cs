/*
 * Runs the page of a seven-day feast, while subclasses supply the requests, the table rows and the
 * type numbers. The chosen list is the pair mType and mDay: a tab or day changes it through Show,
 * which asks the server, and the answer comes back through OnInfo. OnInfo drops answers for
 * another pair, then fills either the list or the half-price view. mToday stays 0 until the first
 * answer, which also moves the page to the present day. Red dots come separately, through AskRed
 * and OnRed.
 */
namespace Sixfold;

/// <summary>What the carnival and the festival have in common: seven days, four lists for each, something at half price, and what the last day brings.</summary>
public abstract partial class FeastController : Controller
{
    protected const int Welfare = 1;
    const int lastDay = 7;

    /// <summary>Of days that are still to come.</summary>
    static readonly Colour later = new(0x8a, 0x84, 0x94);

    [Child("Tab/TabAward")] protected Toggle mTabAward;
    [Child("Tab/TabDay1")] protected Toggle mTabDay1;
    [Child("Tab/TabDay2")] protected Toggle mTabDay2;
    [Child("Tab/TabHalf")] protected Toggle mTabHalf;
    [Children("DayCanvas/Day")] protected Button[] mDays = [];
    [Child("DayCanvas/TimeCanvas/Label")] Label mEnd;
    [Child("DayCanvas/TimeCanvas/Left")] Countdown mLeft;
    [Child("Canvas")] SceneObject mCanvas;
    [Child("Canvas/ScrollView/ListContent")] UIListContent mList;
    [Child("SellCanvas")] HalfPriceView mSell;
    [Child("AwardCanvas")] FeastAwardView mAward;

    ListCollection mRows = new();

    /// <summary>What is being claimed.</summary>
    (int Id, List<ResourceValue> Rewards) mWanted;

    /// <summary>The feast's present day; 0 before the first answer.</summary>
    int mToday;
    int mType = Welfare;
    int mDay = 1;

    /// <summary>The button in the city.</summary>
    protected abstract string Feature { get; }

    protected abstract SevenDayRedVO? Red { get; }

    protected abstract XmlSeven? Names(int day);

    /// <summary>The number by which the server knows a tab's list.</summary>
    protected abstract int TypeOf(Toggle tab);

    protected abstract void Hear();

    protected abstract void AskInfo(ASObject list);

    protected abstract void AskRed();

    protected abstract void Take(ASObject thing);

    /// <summary>The rows of a list, each with what it holds.</summary>
    protected abstract IEnumerable<object> RowsOf(SevenDayInfoVO info);

    protected abstract XmlSell? SaleOf(int id);

    /// <summary>The template of what a feast's own shop sells.</summary>
    protected virtual Template? ShopRow => null;

    protected override void OnStart()
    {
        Hear();
        mList.eventHandler = (_, row) => OnRow(row!);
        // Index counts from 0 and days from 1, hence the + 1.
        foreach (var (index, button) in mDays.Index())
            button.Clicked.Add(() => OnClickDay(index + 1));
        mAward.Data = Names(lastDay);
        this.KeepAsking(AskAll);
    }

    public void OnClose() => ModuleManager.Back(Object);

    public void OnTab(Toggle tab)
    {
        // The tab that is switched off must not ask for its list as well.
        if (tab.IsOn)
            Show(TypeOf(tab), mDay);
    }

    public void OnClickHelp() => mAward.Object.Active = true;

    public void OnBuy() => Want(mSell.Id, mSell.Rewards);

    void AskAll()
    {
        AskRed();
        AskInfo(new ASObject { ["type"] = mType, ["day"] = mDay });
    }

    void Show(int type, int day)
    {
        (mType, mDay) = (type, day);
        // Exactly one of the two canvases is active: the half-price view on its own tab, the list
        // on the others.
        mCanvas.Active = type != TypeOf(mTabHalf);
        mSell.Object.Active = !mCanvas.Active;
        ShowDots();
        AskInfo(new ASObject { ["type"] = type, ["day"] = day });
    }

    void OnClickDay(int day)
    {
        // With mToday still 0 before the first answer, each day is refused.
        if (day > mToday)
            LabelAlert.Show("未达到开放天数");
        else
            ChooseDay(day);
    }

    void ChooseDay(int day)
    {
        // Set before the toggle, because OnTab asks for the list of mDay. If the first tab is on
        // already, switching it on would change nothing, so Show is called directly.
        mDay = day;
        if (mTabAward.IsOn)
            Show(Welfare, day);
        else
            mTabAward.IsOn = true;
    }

    protected void OnEnded()
    {
        // A lost answer does not prove that the feast is over, so the page stays open and the city
        // button stays visible.
        if (SocketManager.IsAnswerLost)
        {
            OnLost();
            return;
        }

        Alert.Show("活动已结束", "提示", Alert.YES);
        OnClose();
        ModelManager.GetModel<CityModel>().UpdateVisible(Feature, false);
    }

    /// <summary>What is still shown belongs to the tab before: claimed from here, it would be something else.</summary>
    void OnLost()
    {
        if (SocketManager.IsUnasked)
            return;
        Fill([]);
        LabelAlert.Show(SocketManager.NoAnswer);
    }

    /// <summary>An answer that comes after another tab was chosen is no longer of interest.</summary>
    protected void OnInfo(SevenDayInfoVO info)
    {
        // Day 8 or later means that the feast has ended, though rewards may still be claimed in
        // the remaining time; mToday is capped at 7 below.
        mEnd.Text = info.days > lastDay ? $"{CostText.Red}活动结束时间：已结束" : $"活动结束时间：{info.endTime}";
        mLeft.Begin(info.remainTime, "领奖剩余时间：[00ff00]{days}[-]", AskAll);
        // Has to be read before mToday is overwritten.
        var isFirst = mToday == 0;
        mToday = Math.Min(info.days, lastDay);
        // The page opens asking for day 1. If the feast is at day 4, this answer only serves to
        // choose day 4, whose own answer is no longer the first and goes on below.
        if (isFirst && mToday != mDay)
        {
            ChooseDay(mToday);
            return;
        }

        // The times and mToday above hold for any tab, so they are taken over even from an answer
        // that is dropped here.
        if ((info.type, info.Day) != (mType, mDay))
            return;
        ShowNames();
        if (mType == TypeOf(mTabHalf))
            mSell.Show(info.info.FirstOrDefault(), SaleOf);
        else
            Fill(RowsOf(info).ToArray());
    }

    void Fill(object[] rows)
    {
        // The first row decides the template for the whole list; an empty list gets that of the
        // gifts.
        mList.ItemRenderer = rows.FirstOrDefault() is SundriesShopItemValue
            ? ShopRow
            : LoadAtModule("AccPayGiftItemRenderer", ModuleName.AccPay);
        // mRows keeps the very collection on show, so that OnTaken can update its rows.
        mList.DataProvider = mRows = new ListCollection(rows);
    }

    void ShowNames()
    {
        // Without a name for a tab, its label keeps the earlier text.
        var names = Names(mDay)?.misstion_name.Split(',') ?? [];
        if (names.Length > 0)
            Write(mTabDay1, names[0]);
        if (names.Length > 1)
            Write(mTabDay2, names[1]);
        foreach (var (index, button) in mDays.Index())
        {
            // The chosen day cannot be clicked again. With mToday 3, the indexes 0 to 2 are white
            // and the rest later.
            button.Usable = index + 1 != mDay;
            button.Object.Find<Label>("Label")!.Tint = index < mToday ? Colour.White : later;
        }
    }

    static void Write(Toggle tab, string name) => tab.Object.Find<Label>("Label")!.Text = name;

    protected void OnRed()
    {
        ShowDots();
        // An empty info means that no day has anything to claim, so the city button loses its
        // flag. A Red that is still null does not match.
        if (Red is { info.Count: 0 })
            ModelManager.GetModel<CityModel>().UpdateFlag(Feature, false, 0);
    }

    void ShowDots()
    {
        if (Red is not { } red)
            return;
        foreach (var (index, button) in mDays.Index())
            RedDot.Show(button.Object, red.info.Exists(day => day.day == index + 1));
        // A day that is not listed has no dots on its tabs.
        var lists = red.info.Find(day => day.day == mDay)?.red ?? [];
        foreach (var tab in (ReadOnlySpan<Toggle>)[mTabAward, mTabDay1, mTabDay2, mTabHalf])
            RedDot.Show(tab.Object, lists.Contains(TypeOf(tab)));
    }
}
