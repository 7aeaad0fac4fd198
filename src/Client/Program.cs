namespace Sixfold;

static class Program
{
    static int Main(string[] arguments)
    {
        Console.WriteLine($"{typeof(Program).Assembly.GetName().Name} {string.Join(' ', arguments)}");
        return 0;
    }
}
