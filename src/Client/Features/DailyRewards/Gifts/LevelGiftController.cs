/*
 * Lists gifts in rows, sends a claim when a row is clicked and marks the row as taken once the
 * model tells of success. Row builds the entries, Fill shows them and Take changes them;
 * SignController and ServiceGiftController reuse these steps with models of their own. A model's
 * Rewards must have the same order as the rows, because the popup finds its content by row number.
 * For levels, the city's button follows from the flags that remain.
 */
namespace Sixfold;

/// <summary>Gifts that are claimed one by one, those for levels here. Other screens with such gifts derive from it.</summary>
[ForScripts]
public class LevelGiftController : Controller
{
    public const int Taken = 1;
    protected const int Ready = 2;
    protected const int NotYet = 3;

    [Child("Popup/ScrollView")] protected Panel mPnlReward;
    [Child("Popup/ScrollView/ListContent")] protected UIListContent mListContent;

    protected ListCollection mListCollection = new();

    LevelGiftModel mLevelGiftModel;

    protected IEnumerable<ASObject> Rows => mListCollection.Cast<ASObject>();

    protected override void OnStart()
    {
        InitList();
        mLevelGiftModel = ModelManager.GetModel<LevelGiftModel>();
        this.Observe(mLevelGiftModel, LevelGiftModel.INFO_RESULT, gifts => OnLevelInfoResult((List<LevelGiftVO>)gifts!));
        this.Observe(mLevelGiftModel, LevelGiftModel.GIVE_RESULT, level => OnLevelGiveResult((int)level!));
        this.KeepAsking(mLevelGiftModel.DoLevelInfoRequest);
    }

    protected void InitList()
    {
        mListContent.ItemRenderer = LoadAtModule("LevleGiftItemRenderer", ModuleName.LevelGift);
        mListContent.eventHandler = OnClickReward;
    }

    public virtual void OnClickClose() => ModuleManager.Back(Object);

    public virtual void OnClickReward(string type, object? data)
    {
        var row = (ASObject)data!;
        // Set before the claim is sent, as the model needs the row to find the rewards when the
        // answer comes.
        mLevelGiftModel.Index = mListCollection.IndexOf(row);
        mLevelGiftModel.DoLevelGiveRequest(new ASObject { ["level"] = row.Int("val") });
    }

    /// <summary>A row as its cell reads it.</summary>
    protected static ASObject Row(int number, string title, int flag, List<ResourceValue> award) => new()
    {
        ["val"] = number,
        ["round"] = title,
        ["flag"] = flag,
        ["rewardList"] = RewardCells.ByKind(award),
    };

    /// <summary>Shows them from the first one on that isn't claimed.</summary>
    protected void Fill(IEnumerable<ASObject> rows)
    {
        // The field and the provider must be the same collection: Take updates rows through the
        // field, and clicks look up their index in it.
        mListContent.DataProvider = mListCollection = new ListCollection(rows.ToArray());
        GetListFlag();
    }

    protected virtual void GetListFlag()
    {
        // FindIndex gives -1 when all are taken and 0 when the first row is open; neither needs
        // scrolling. Flags 1, 1, 2 give 2, so the list goes to the third row.
        if (Rows.ToList().FindIndex(static row => row.Int("flag") is Ready or NotYet) is > 0 and var first)
            ListPaging.GoTo(mListContent, mPnlReward, first);
    }

    /// <summary>The gift was claimed.</summary>
    protected void Take(int number)
    {
        // ToList finishes the search before UpdateItem touches the collection that is being read.
        foreach (var row in Rows.Where(row => row.Int("val") == number).ToList())
        {
            row["flag"] = Taken;
            mListCollection.UpdateItem(row);
        }
    }

    void OnLevelInfoResult(List<LevelGiftVO> gifts)
    {
        mLevelGiftModel.Rewards = gifts.ConvertAll(static gift => gift.award);
        Fill(gifts.Select(static gift => Row(gift.level, $"达到[00ff00]{gift.level}级[-]可领取", gift.flag, gift.award)));
    }

    void OnLevelGiveResult(int level)
    {
        Take(level);
        if (Rows.Any(static row => row.Int("flag") == Ready))
            return;
        var city = ModelManager.GetModel<CityModel>();
        city.UpdateFlag(ModuleName.LevelGift, false, 0);
        // Losing the mark and losing the button are separate: flags 1, 1, 3 clear the mark but
        // keep the button for the level still to come.
        if (Rows.All(static row => row.Int("flag") == Taken))
            city.UpdateVisible(ModuleName.LevelGift, false);
    }
}
