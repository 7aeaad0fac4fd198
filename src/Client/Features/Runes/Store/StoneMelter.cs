namespace Sixfold;

/// <summary>Three places for free stones of a quality, which become one of the next.</summary>
[ForScripts]
public abstract class StoneMelter : UIScriptBehaviour
{
    [Children("Stones")] protected UIStonePart[] mStones = [];
    [Children("Attributes")] Label[] mAttributes = [];
    [Child("Quality")] Button mQuality;

    protected readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();
    UIStoneFilterPopup? mFilterPopup;

    /// <summary>The quality on the button. The other place for smelting may have chosen another one since.</summary>
    int mWritten;

    ListCollection Candidates => mModel.GetSmeltStones([.. mStones.Select(static part => part.value?.etid ?? 0)], mModel.ForgeQuality);

    /// <summary>What stands below a place.</summary>
    protected virtual string Describe(StoneValue? stone) => stone is null ? "" : StoneText.AttributesOf(stone);

    /// <summary>What the button of the quality says.</summary>
    protected abstract string Say(int quality);

    /// <summary>The menu that offers the qualities under the same names.</summary>
    protected virtual string Menu => "StoneQuality2Popup";

    /// <summary>Shows how the stones melt. Another press meanwhile asks for nothing more.</summary>
    protected abstract void Melt(Action finished);

    /// <summary>Tells the player what has come of it.</summary>
    protected abstract void Show(List<StoneValue> made);

    protected override void OnStart()
    {
        for (var i = 0; i < mStones.Length; i++)
        {
            var place = i;
            mStones[i].Object.Clicked.Add(_ => UIStoneListPopup.Pick(Object.GetAbove<StoneController>()!.Object, Candidates, stone => Put(place, stone)));
        }

        this.Observe(mModel, StoneEventType.FORGE_SUCCEED, OnForgeSucceed);
        this.Observe(Player, GlobalEventType.ANSWER_LOST, _ => TakeOutGone());
        base.OnStart();
    }

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    protected override void OnShown()
    {
        if (!mIsStart)
            return;
        if (mWritten == mModel.ForgeQuality)
            TakeOutGone();
        else
            CheckDefault();
    }

    /// <summary>Stones that were put to another use meanwhile.</summary>
    void TakeOutGone()
    {
        for (var place = 0; place < mStones.Length; place++)
            if (mStones[place].value is { } stone && Player.GetStoneByTID(stone.etid) is not { suit: 0 })
                Put(place, null);
    }

    public void CheckDefault() => ChangeQuality(mModel.ForgeQuality);

    /// <summary>Also takes the stones out.</summary>
    public void ChangeQuality(int quality)
    {
        mModel.ForgeQuality = mWritten = quality;
        mQuality.Text = Say(quality);
        for (var place = 0; place < mStones.Length; place++)
            Put(place, null);
    }

    void Put(int place, StoneValue? stone)
    {
        mStones[place].Put(stone, stone is null ? null : XmlModel.Get<XmlFushi>(stone.item_id));
        mAttributes[place].Text = Describe(stone);
    }

    /// <summary>The plainest of what nobody has worked on.</summary>
    public void OnClickAutoPut()
    {
        var free = new Stack<StoneValue>(Candidates.Cast<StoneValue>().Where(StoneRules.IsPlain));
        if (free.Count == 0)
            LabelAlert.Show("没有可熔炼的符石!");
        for (var place = 0; place < mStones.Length; place++)
            if (mStones[place].value is null && free.TryPop(out var stone))
                Put(place, stone);
    }

    public void OnClickForge()
    {
        if (!Array.TrueForAll(mStones, static part => part.value is not null))
            LabelAlert.Show("请填满3个需要熔炼的符石");
        else if (!Array.TrueForAll(mStones, static part => StoneRules.IsPlain(part.value!)))
            Alert.Ask("其中有强化或洗练过的符石，\n是否确定熔炼？", () => Melt(Send), "提示");
        else
            Melt(Send);
    }

    /// <summary>Nothing, when a stone was taken out meanwhile.</summary>
    void Send()
    {
        if (mStones is [{ value: { } first }, { value: { } second }, { value: { } third }])
            mModel.DoSmeltStone(first.etid, second.etid, third.etid);
    }

    public void OnClickQuality()
    {
        mFilterPopup ??= UIStoneFilterPopup.Make(Menu, Object, (_, quality) => ChangeQuality((int)quality!));
        mFilterPopup?.Open(mModel.ForgeQuality);
    }

    /// <summary>There are two such panels; the one that is seen answers.</summary>
    protected void OnForgeSucceed(object? data)
    {
        if (!Object.IsShown)
            return;
        if (data is List<StoneValue> { Count: > 0 } made)
            Show(made.ConvertAll(static stone => ModelManager.GetModel<GlobalModel>().GetStoneByTID(stone.etid) ?? stone));
        CheckDefault();
    }
}
