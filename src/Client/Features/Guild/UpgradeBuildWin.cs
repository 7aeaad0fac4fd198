/*
 * Asks before a building is raised by one level. OnYes passes the building's number to
 * CloseHandler and then hides the window; OnClose alone hides it without a call.
 */
namespace Sixfold;

/// <summary>Asks whether to build on.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyGroupMainWin", "UpgradeBuildWin")]
public sealed class UpgradeBuildWin : Cell<FamilyTeachInfoValue>
{
    [Child("Info")] Label infoLabel;

    /// <summary>Called with the building's number.</summary>
    public EventHandler? CloseHandler;

    protected override void Show(FamilyTeachInfoValue building)
    {
        if (XmlModel.Get<XmlBpBexp>(building.tid) is not { } row)
            return;
        // The current level is the index of the price: at level 3 it reads entry 3, the fourth,
        // for the step to 4.
        infoLabel.Text = $"花费[00ff00]{StringHelper.Short(row.lv.ElementAtOrDefault(building.lv))}[-]军团建设度\n可将[00ff00]{building.lv}[-]级{row.name}升级至[00ff00]{building.lv + 1}[-]级，确认升级！";
    }

    public void OnYes()
    {
        CloseHandler?.Invoke(Record?.tid ?? 0);
        OnClose();
    }

    public void OnClose() => Object.Active = false;
}
