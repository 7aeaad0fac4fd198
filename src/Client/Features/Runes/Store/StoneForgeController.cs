namespace Sixfold;

/// <summary>Three free stones of a quality become one of the next.</summary>
[ForScripts]
[OnTemplate("Stone/StoneModule", "Forge")]
public sealed class StoneForgeController : UIScriptBehaviour
{
    const int firstQuality = 2;

    const string rules = """
        1.放入3个同品质符石可熔炼出1个更高品质符石。
        2.符石最高等级为6级，6级符石熔炼最多获得6级符石。但6级符石熔炼后的新符石属性条数最少为2条，材料符石属性条数越多熔炼后更容易获得更多的属性条数。
        """;

    [Children("Stones")] UIStonePart[] mStones = [];
    [Children("Attributes")] Label[] mAttributes = [];
    [Child("Forge")] Button mForge;
    [Child("MultiForge")] Button mMultiForge;
    [Child("AutoPut")] Button mAutoPut;
    [Child("Quality")] Button mQuality;
    [Child("Description")] Button mDescription;

    readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();
    UIStoneFilterPopup? mFilterPopup;
    UIStoneListPopup? mListPopup;

    /// <summary>The place for which a stone is picked.</summary>
    int mSelectIndex;

    ListCollection Candidates => mModel.GetSmeltStones([.. mStones.Select(static part => part.value?.etid ?? 0)], mModel.ForgeQuality);

    protected override void OnStart()
    {
        for (var i = 0; i < mStones.Length; i++)
        {
            var place = i;
            mStones[i].Object.Clicked.Add(_ => Pick(place));
        }

        mForge.Clicked.Add(OnClickForge);
        mMultiForge.Clicked.Add(OnClickMultiForge);
        mAutoPut.Clicked.Add(OnClickAutoPut);
        mQuality.Clicked.Add(OnClickQuality);
        mDescription.Clicked.Add(() => ExplainPopup.Show(rules));
        this.Observe(mModel, StoneEventType.FORGE_SUCCEED, OnForgeSucceed);
        this.Observe(mModel, StoneEventType.MULTI_FORGE_SUCCEED, OnForgeSucceed);
        ChangeQuality(firstQuality);
        base.OnStart();
    }

    public void CheckDefault() => ChangeQuality(mModel.ForgeQuality);

    public static string GetQualityString(int quality) => quality is >= 1 and <= StoneRules.TopQuality ? "一二三四五六"[quality - 1] + "星符石" : "";

    /// <summary>Also takes the stones out.</summary>
    public void ChangeQuality(int quality)
    {
        mModel.ForgeQuality = quality;
        mQuality.Text = GetQualityString(quality) + "▼";
        for (var place = 0; place < mStones.Length; place++)
            Put(place, null);
    }

    void Put(int place, StoneValue? stone)
    {
        mStones[place].Put(stone, stone is null ? null : XmlModel.Get<XmlFushi>(stone.item_id));
        mAttributes[place].Object.Active = stone is not null;
        mAttributes[place].Text = stone is null ? "" : StoneText.AttributesOf(stone);
    }

    void Pick(int place)
    {
        mSelectIndex = place;
        mListPopup ??= AssetManager.Instace.LoadAtModule("StoneListPopup", ModuleName.Stone)?.Make(Object.Parent).Get<UIStoneListPopup>();
        if (mListPopup is not { } list)
            return;
        list.onTrigger = OnTypeEvent;
        list.Object.Active = true;
        list.Data = Candidates;
    }

    void OnTypeEvent(string type, object? data)
    {
        if (type == StoneEventType.PUT_ON_STONE && data is StoneValue stone)
            Put(mSelectIndex, stone);
        mListPopup?.Object.Active = false;
    }

    /// <summary>The plainest of what nobody has worked on.</summary>
    void OnClickAutoPut()
    {
        var free = new Stack<StoneValue>(Candidates.Cast<StoneValue>().Where(stone => stone is { level: 1, exp: 0 } && !mModel.CheckHasPropery(stone)));
        if (free.Count == 0)
            LabelAlert.Show("没有可熔炼的符石!");
        for (var place = 0; place < mStones.Length; place++)
            if (mStones[place].value is null && free.TryPop(out var stone))
                Put(place, stone);
    }

    void OnClickForge()
    {
        if (mStones is [{ value: { } first }, { value: { } second }, { value: { } third }])
            mModel.DoSmeltStone(first.etid, second.etid, third.etid);
        else
            LabelAlert.Show("请填满3个需要熔炼的符石");
    }

    void OnClickMultiForge()
    {
        var quality = mModel.ForgeQuality;
        Alert.Show($"是否批量熔炼背包中所有{GetQualityString(quality)}？\n最多可熔炼30个。", "", Alert.YES | Alert.NO, closeHandler: detail =>
        {
            if (detail == Alert.YES)
                mModel.DoMultiSmeltStone(quality);
        });
    }

    void OnClickQuality()
    {
        mFilterPopup ??= UIStoneFilterPopup.Make("StoneQuality2Popup", Object, (_, quality) =>
        {
            if (quality as int? is { } chosen && chosen != mModel.ForgeQuality)
                ChangeQuality(chosen);
        });
        mFilterPopup?.Open(mModel.ForgeQuality);
    }

    /// <summary>Shows the first of the new stones, as the store has it.</summary>
    void OnForgeSucceed(object? data)
    {
        if (!Object.IsShown)
            return;
        if (data is List<StoneValue> and [var made, ..])
            StoneRewardPopup.Show(ModelManager.GetModel<GlobalModel>().GetStoneByTID(made.etid) ?? made);
        ChangeQuality(mModel.ForgeQuality);
    }
}
