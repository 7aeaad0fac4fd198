/*
 * Springs one object away by -120 in y and, from the callback of that first spring, back to the
 * position read beforehand.
 */
namespace Sixfold.Workbench.Samples;

static class Motions
{
    [Sample("Workbench/Motions")]
    static void All(ClientHost host)
    {
        var spring = host.Put("Workbench/Motions").Find("Spring")!;
        var home = spring.Position;
        Spring.Begin(spring, home + new Vector2(0, -120), 30, () => Spring.Begin(spring, home, 30));
    }
}
