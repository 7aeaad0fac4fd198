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

    /// <summary>Whether a stone lies ready for a socket that somebody in the line-up has free.</summary>
    [Waits(ModuleName.Stone)]
    static bool CanPutOn()
    {
        var model = ModelManager.GetModel<StoneModel>();
        var spare = model.TypesOn(0);
        return spare.Count > 0 && model.mGlobalModel.GetLineupHeroes().Exists(hero => !spare.IsSubsetOf(model.TypesOn(hero.hpos)));
    }

    /// <summary>Each type has a socket of its own.</summary>
    HashSet<int> TypesOn(int hpos) => [.. mGlobalModel.GetStoneByHPos(hpos).Select(static stone => XmlModel.Get<XmlFushi>(stone.item_id)).OfType<XmlFushi>().Select(static row => row.minor_type)];
}
