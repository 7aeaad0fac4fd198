namespace Sixfold;

/// <summary>A window within the guild's screen. It is there from the beginning and hidden until the screen shows it.</summary>
[ForScripts]
public abstract class GuildWindow : UIItemRenderer
{
    /// <summary>Called with the data when the player closes the window.</summary>
    public EventHandler? CloseHandler;

    protected static UserValue User => GlobalModel.GetUser();

    protected static ArmyGroupModel Model => ModelManager.GetModel<ArmyGroupModel>();

    protected static FamilySelfValue Own => Model.MyFamilyData;

    public virtual void OnClose()
    {
        CloseHandler?.Invoke(mData);
        Leave();
    }

    /// <summary>Closes the whole screen, not only this window of it.</summary>
    protected void LeaveGuild() => ModuleManager.Back(Object.GetAbove<ArmyGroupController>()!.Object);

    /// <summary>Another window takes its place.</summary>
    public virtual void Leave() => Object.Active = false;

    /// <summary>After a lost answer. With each half hour it would put back what the player has picked.</summary>
    protected void AskWhenLost(Action question) => this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ =>
    {
        if (Object.IsShown)
            Questions.AskAgain(question);
    });

    /// <summary>What a building's window says of it, in two lines.</summary>
    protected static string Describe(FamilyTeachInfoValue building) =>
        $"[ffc900]总建设度：[-]{StringHelper.Short(Own.familyInfo.allscore)}\n[ffc900]升级所需：[-]{(building.max == building.cur ? "MAX" : StringHelper.Short(building.max - building.cur))}";
}
