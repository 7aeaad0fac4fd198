namespace Sixfold;

/// <summary>
/// Ten mines around the player's own figure. For a moment each shows what it holds; then one of them is picked, by the player or, when he takes too long, by chance.
/// </summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondBattleModule", "BattleCanvas")]
public sealed class DiamondBattleBattleCanvas : UIScriptBehaviour
{
    /// <summary>Seconds that are counted down until the mines can be touched.</summary>
    const int readyTime = 3;
    const float fadeTime = 1;
    const float bobTime = 0.1f;
    const float runUp = 0.5f;
    const float jumpTime = 0.25f;
    const float landTime = 0.25f;

    /// <summary>From the mine to where he digs, towards the middle.</summary>
    static readonly Vector2 beside = new(118, 6);

    [Child("Background")] Picture mBg;
    [Child("Canvas/Mines")] SceneObject mMines;
    [Child("Canvas/Hero")] Picture mHero;
    [Child("Canvas/Label")] Countdown mLblDesc;

    IReadOnlyList<DiamondBattleBattleItemRenderer> mList = [];
    List<DiamondBattleMineVal> mOffer = [];

    protected override void CommitData()
    {
        StopRoutines();
        if (mData is not DiamondBattleSendVO dig)
        {
            Show([]);
            return;
        }

        var user = GlobalModel.GetUser();
        mHero.Image = HeroFigure.OfLord();
        Stand(Vector2.Zero);
        if (user.diamond is { ctime: > 0 } begun)
            TakeUp(begun);
        else
            Offer(dig);
    }

    void Offer(DiamondBattleSendVO dig)
    {
        Show(dig.mine_info);
        Fade.Begin(mBg.Object, fadeTime, 1, from: 0);
        mLblDesc.Stop("");
        StartRoutine(GetReady(dig.time));
    }

    /// <summary>The last second is counted, too.</summary>
    IEnumerator<Wait?> GetReady(int timeToChoose)
    {
        for (var left = readyTime; left >= 0; left--)
        {
            yield return Wait.Seconds(1);
            mLblDesc.Stop($"[00ff00]准备挖矿({left}s)");
        }

        yield return Wait.Seconds(1);
        mLblDesc.Begin(timeToChoose, "请选择一个矿堆({s}s)", PickAny);
    }

    /// <summary>The player comes back to a dig that the server knows of. What else there was is gone.</summary>
    void TakeUp(DiamondBattleUserVal begun)
    {
        var mine = new DiamondBattleMineVal { pos = begun.pos, sw = begun.giveinfo, qa = QualityOf(begun.giveinfo), time = begun.ctime, getDiamond = DiamondBattleMineVal.Dug, outLine = 1 };
        Show([mine]);
        mBg.Alpha = 1;
        mLblDesc.Stop("");
        Stand(PlaceBeside(mine));
        FaceIt(mine);
        onTrigger?.Invoke(DiamondBattleEventType.ON_CLICK_BATTLE, mine);
    }

    static int QualityOf(DiaminGiveinfoVO? yield) =>
        DiamondBattleMineVal.Poorest + Math.Max(0, ResourceValue.ParseAll(XmlModel.Get<XmlRedBattle>(XmlRedBattle.Mine)?.red_rewars).FindIndex(one => one.num == yield?.num));

    void Show(List<DiamondBattleMineVal> mines)
    {
        var places = TableText.Rows(XmlModel.Get<XmlRedBattle>(XmlRedBattle.Mine)?.location);
        mOffer = mines.FindAll(mine => mine.pos >= 1 && mine.pos <= places.Length);
        foreach (var mine in mOffer)
            (mine.xPos, mine.yPos) = ((int)places[mine.pos - 1][0], (int)places[mine.pos - 1][1]);
        mMines.ShowEach<DiamondBattleBattleItemRenderer>(mOffer);
        mList = mMines.GetBelow<DiamondBattleBattleItemRenderer>(true);
        foreach (var cell in mList)
            cell.eventHandler = OnPicked;
    }

    DiamondBattleBattleItemRenderer? CellOf(DiamondBattleMineVal mine) => mList.FirstOrDefault(cell => cell.Data == mine);

    void PickAny()
    {
        if (mOffer.Count > 0)
            Pick(mOffer[Services.Random.Next(mOffer.Count)]);
    }

    void OnPicked(string type, object? mine) => Pick((DiamondBattleMineVal)mine!);

    /// <summary>As long as he is on his way another one can be picked.</summary>
    void Pick(DiamondBattleMineVal mine)
    {
        // A mine can be touched while he still gets ready.
        StopRoutines();
        mLblDesc.Stop("");
        onTrigger?.Invoke(DiamondBattleEventType.ON_CLICK_BATTLE, mine);
        var hop = Move.Begin(mHero.Object, bobTime, mHero.Object.Position + new Vector2(0, 5));
        (hop.Ease, hop.Repeat) = (Easing.InOut, Repeat.PingPong);
        UIDelayCall.Begin(mHero.Object, runUp, () => Jump(mine));
    }

    void Jump(DiamondBattleMineVal mine) =>
        Move.Begin(mHero.Object, jumpTime, new Vector2(mine.xPos, mine.yPos + 40)).Ended.AddOnce(_ =>
        {
            CellOf(mine)?.Shake();
            FaceIt(mine);
            Move.Begin(mHero.Object, landTime, PlaceBeside(mine));
            UIDelayCall.Begin(mHero.Object, runUp, () => Dig(mine));
        });

    void Dig(DiamondBattleMineVal dug)
    {
        foreach (var mine in mOffer)
            mine.getDiamond = mine == dug ? DiamondBattleMineVal.Dug : DiamondBattleMineVal.Left;
        mMines.ShowEach<DiamondBattleBattleItemRenderer>(mOffer);
    }

    /// <summary>The figure looks to the right by itself.</summary>
    void FaceIt(DiamondBattleMineVal mine) => mHero.IsFlipped = mine.xPos < 1;

    static Vector2 PlaceBeside(DiamondBattleMineVal mine) => new Vector2(mine.xPos, mine.yPos) + (mine.xPos < 1 ? beside : beside with { X = -beside.X });

    void Stand(Vector2 place)
    {
        mHero.IsFlipped = false;
        mHero.Object.Get<Move>()?.Stop();
        mHero.Object.Position = place;
    }
}
