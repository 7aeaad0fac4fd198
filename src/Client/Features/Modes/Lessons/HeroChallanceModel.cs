namespace Sixfold;

/// <summary>Fights against famous heroes for pieces of them. Single wins fill five hearts; the next one brings five times as many.</summary>
[ForScripts]
public sealed class HeroChallanceModel : RemoteModel
{
    public const string OPEN_SUCCESS = "OnOpenHeroFightSuccess";
    public const string CHALLENGE_SUCCESS = "OnHeroChallanceSuccess";

    /// <summary>The item that a fight costs.</summary>
    public const int Token = 12132;

    const int mostLuck = 5;

    readonly Dictionary<int, int> mHeroLuckyDict = [];
    int mCurCount;
    int mCurHeroId;

    /// <summary>Whoever looks for pieces of this hero finds him among those that are shown first; 0 for nobody.</summary>
    public int SoughtHero { get; set; }

    public HeroChallanceModel() : base(2)
    {
        Answer<ASObject>(23, OnOpen, ActionResult.Type.ALERT);
        Message<BattleFightValue>(24, OnFight, say: ActionResult.Type.LABEL);
    }

    public void DoOpenHeroFight() => Ask(23);

    /// <param name="count">1 or 12.</param>
    public void DoHeroFightProcRequest(int heroId, int count)
    {
        (mCurHeroId, mCurCount) = (heroId, count);
        Send(24, new ASObject { ["hero_id"] = heroId, ["num"] = count });
    }

    public int GetLuckyById(int heroId) => mHeroLuckyDict.GetValueOrDefault(heroId);

    /// <summary>For scripts.</summary>
    public XmlHeroFight? GetHeroFightByHeroId(int heroId) => XmlModel.GetAll<XmlHeroFight>().Find(row => row.hero_id == heroId);

    void OnOpen(ASObject reply)
    {
        foreach (var pair in ObjectHelper.Get<List<int[]>>(reply["heroinfo"]))
            if (pair is [var hero, var luck, ..])
                mHeroLuckyDict[hero] = luck;
        NotifyAnObserver(OPEN_SUCCESS);
    }

    void OnFight(BattleFightValue record)
    {
        // While the city is hidden another fight is being shown.
        if (ModuleManager.City.Live() is { Active: false })
            return;
        var battle = ModelManager.GetModel<BattleModel>();
        battle.Type = BattleType.HeroFight;
        // An answer that comes during the fight has counted it already.
        var luck = GetLuckyById(mCurHeroId);
        battle.AfterFight(_ => OnBattleFinish(battle.Result == BattleResult.Victory, luck));
        battle.StartBattle(record);
    }

    void OnBattleFinish(bool isWon, int luck)
    {
        if (!isWon)
            return;
        if (mCurCount == 1)
            mHeroLuckyDict[mCurHeroId] = luck < mostLuck ? luck + 1 : 0;
        NotifyAnObserver(CHALLENGE_SUCCESS);
    }
}
