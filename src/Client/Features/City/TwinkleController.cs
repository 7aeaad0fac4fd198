/*
 * Opens the gift module, or MoreActivity at a chosen page, and hides the gift button unless the
 * user's service_gift is 1.
 */
namespace Sixfold;

/// <summary>Two short ways: to the gifts of a new server and to the first purchase.</summary>
[ForScripts]
[OnTemplate("Twinkle/TwinkleModule")]
public sealed class TwinkleController : Controller
{
    [Child("Center/ServiceGift")] Button mServiceGift;
    [Child("Center/FirstCharge")] Button mFirstCharge;

    protected override void OnStart()
    {
        mServiceGift.Object.Active = GlobalModel.GetUser().service_gift == 1;
        // With the gift button hidden, the remaining one moves to X 0.
        if (!mServiceGift.Object.Active)
            mFirstCharge.Object.X = 0;
    }

    public void OnServiceGift() => ModuleGate.Open(ModuleName.ServiceGift);

    public void OnClose() => ModuleManager.Hide(Object, true);

    public void OpenFirstCharge(Button button)
    {
        // Stored before opening, so MoreActivity finds the value in place when it starts.
        ModelManager.GetModel<MoreActivityModel>().defaultModule = button.Object.Name;
        ModuleGate.Open(ModuleName.MoreActivity);
    }
}
