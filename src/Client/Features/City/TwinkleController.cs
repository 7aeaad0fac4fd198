namespace Sixfold;

/// <summary>Two short ways: to the gifts of a new server and to the first purchase.</summary>
[ForScripts]
[OnTemplate("Twinkle/TwinkleModule")]
public sealed class TwinkleController : Controller
{
    [Child("Center/ServiceGift")] Button mServiceGift;
    [Child("Center/FirstCharge")] Button mFirstCharge;
    [Child("Center/Close")] Button mClose;

    protected override void OnStart()
    {
        mServiceGift.Object.Active = GlobalModel.GetUser().service_gift == 1;
        if (!mServiceGift.Object.Active)
            mFirstCharge.Object.X = 0;
        mServiceGift.Clicked.Add(static () => ModuleGate.Open(ModuleName.ServiceGift));
        mFirstCharge.Clicked.Add(OpenFirstCharge);
        mClose.Clicked.Add(() => ModuleManager.Hide(Object, true));
    }

    static void OpenFirstCharge(Button button)
    {
        ModelManager.GetModel<MoreActivityModel>().defaultModule = button.Object.Name;
        ModuleGate.Open(ModuleName.MoreActivity);
    }
}
