using System.Runtime.ExceptionServices;
using Sixfold.LocalServer;

namespace Sixfold.Workbench;

/// <summary>For tests and samples: the server's first player as the server knows him, between two requests.</summary>
public static class FirstPlayer
{
    public static void Do(this Server server, Action<Player> act) => server.See(player =>
    {
        act(player);
        return true;
    });

    /// <summary>What goes wrong fails the caller, too.</summary>
    public static T See<T>(this Server server, Func<Player, T> read)
    {
        T seen = default!;
        ExceptionDispatchInfo? failure = null;
        server.World.Do(() =>
        {
            try
            {
                seen = read(server.World.Players.First());
            }
            catch (Exception exception)
            {
                failure = ExceptionDispatchInfo.Capture(exception);
                throw;
            }
        });
        failure?.Throw();
        return seen;
    }
}
