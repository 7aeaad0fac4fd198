/*
 * Checks that a return to login gives the next stay a new model and an empty scheduler, even if a
 * component asks for both while it is being destroyed.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public class ReturnTests
{
    /// <summary>A screen that needs its model once more while it ends.</summary>
    sealed class Leaving : Component
    {
        public GlobalModel? Store;

        protected override void OnDestroyed()
        {
            // Being asked for during the teardown may create an instance, which must not survive
            // into the next stay, nor may the endless timer below.
            Store = ModelManager.GetModel<GlobalModel>();
            UpdateManager.GetInstance().AddTimerHandler(static () => { }, 1, -1);
        }
    }

    [Fact]
    public void NothingOfTheOldStayReachesTheNextOne()
    {
        using var host = new ClientHost();
        var screen = host.Root.Add<Leaving>();
        var before = ModelManager.GetModel<GlobalModel>();
        GameManager.GetInstance().RetrunLogin();
        host.Tick();
        Assert.NotNull(screen.Store);
        Assert.NotSame(before, ModelManager.GetModel<GlobalModel>());
        Assert.NotSame(screen.Store, ModelManager.GetModel<GlobalModel>());
        Assert.Equal(0, UpdateManager.GetInstance().Count);
    }
}
