/*
 * Starts the command that the first argument names. The readers return null for arguments they
 * can't use, which makes the case fail, so these end like an unknown command: with both usages and
 * exit code 1.
 */
using Sixfold.Workbench.Looking;
using Sixfold.Workbench.Playing;

namespace Sixfold.Workbench;

static class Program
{
    static int Main(string[] arguments)
    {
        switch (arguments)
        {
            case ["look", .. var rest] when LookOptions.Read(rest) is { } options:
                return new Look(options).Run();
            case ["play", .. var rest] when PlayCommand.ReadPlayer(rest) is { } player:
                return PlayCommand.Run(player);
            default:
                Console.Error.WriteLine($"{PlayCommand.Usage}\n{LookOptions.Usage}");
                return 1;
        }
    }
}
