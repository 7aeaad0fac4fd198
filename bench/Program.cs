namespace Sixfold.Bench;

static class Program
{
    static void Main()
    {
    }
}
