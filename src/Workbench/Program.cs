using Sixfold.Workbench.Looking;

namespace Sixfold.Workbench;

static class Program
{
    static int Main(string[] arguments)
    {
        switch (arguments)
        {
            case ["look", .. var rest] when LookOptions.Read(rest) is { } options:
                return new Look(options).Run();
            default:
                Console.Error.WriteLine(LookOptions.Usage);
                return 1;
        }
    }
}
