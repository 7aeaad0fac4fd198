namespace Sixfold;

/// <summary>What the contest for red diamonds can be asked; the screen puts "is_cross" and "server_id" into what it sends.</summary>
public interface IDiamondBattleModel : IModel
{
    void DoGetDiamondBattleInfoRequest();

    void DoSendDiamondRequest(ASObject args);

    void DoCurrentRewardRequest();

    void DoDriverRewardRequest();

    void DoOpenMiningInfoRequest(ASObject args);

    void DoOpenRankRequest(ASObject args);

    /// <param name="args">With the mine's place as "pos".</param>
    void DoMatchBattleRequest(ASObject args);
}
