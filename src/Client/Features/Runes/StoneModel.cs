namespace Sixfold;

/// <summary>Everything the screens of rune stones ask the server for, and the lists from which they choose.</summary>
[ForScripts]
public sealed partial class StoneModel : RemoteModel
{
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

    public StoneModel() : base(31) => RegisterReplies();

    /// <summary>Requests since the last sure gain, for each number of washes in one; none before the server has told.</summary>
    public int[]? StoneWashBD { get; set; }

    /// <summary>Whether somebody in the line-up has room for a rune stone.</summary>
    public bool CheckHeroEmptyStoneRedDot() =>
        mGlobalModel.GetLineupHeroes().Exists(hero => mGlobalModel.GetStoneByHPos(hero.hpos).Count < StoneRules.Sockets);

    [Waits(ModuleName.Stone)]
    static bool IsSocketFree() => ModelManager.GetModel<StoneModel>().CheckHeroEmptyStoneRedDot();
}
