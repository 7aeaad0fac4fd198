/*
 * Shows the mirror's map in mid-game and the windows reached from it. Half writes progress into
 * the server's Mirror.State before opening, so the client receives it like data of its own. Open
 * by itself shows the beginning, and the remaining samples start from Half and then tap or send a
 * request through Model.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>The mirror's map and its windows.</summary>
static class Mirrors
{
    const string Place = "Modules/AttributeGame/";

    static AttributeGameModel Model => ModelManager.GetModel<AttributeGameModel>();

    [Sample("AttributeGame/AttributeGameModule")]
    [Sample("AttributeGame/AtrributeGameItemRenderer")]
    static void Half(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            // Reached is replaced as a whole with places 1 to 5. Altar later asks for place 5, the
            // last of them, and Opponent for 6, the one after, so those samples depend on these
            // keys.
            var state = player.Part<Mirror.State>();
            (state.Reached, state.Score) = (new() { [1] = 0, [2] = 0, [3] = 0, [4] = 0, [5] = 1 }, 130);
            state.Blessings[5] = [1, 5];
            state.Blessings[7] = [2, 3];
        });
        Open(host);
    }

    [Sample("AttributeGame/AttributeGameModule", "all blessings")]
    static void Blessed(ClientHost host)
    {
        Half(host);
        host.Tap(Place + "Pnl/Additions/BtnArrow/Arrow");
        host.Run(0.5f);
    }

    /// <summary>
    /// Both a sample and the last step of Half, so a change here reaches the samples built on Half
    /// too.
    /// </summary>
    [Sample("AttributeGame/AttributeGameModule", "begin")]
    static void Open(ClientHost host)
    {
        host.OpenModule(ModuleName.AttributeGame);
        host.Run(1);
    }

    [Sample("AttributeGame/AttributeGameModule", "opponent")]
    static void Opponent(ClientHost host)
    {
        Half(host);
        Model.DoOpenBattleViewRequest(AttributeGameModel.At(6));
        host.Run(1);
    }

    [Sample("AttributeGame/AttributeGameNutreItem")]
    static void Altar(ClientHost host)
    {
        Half(host);
        Model.DoOpenAttributeNatureRequest(AttributeGameModel.At(5));
        host.Run(1);
    }

    [Sample("AttributeGame/AttributeGameBoxItemRenderer")]
    static void Boxes(ClientHost host)
    {
        Half(host);
        host.Tap(Place + "Pnl/Bottom/BtnShop");
        host.Run(1);
    }
}
