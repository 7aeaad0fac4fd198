namespace Sixfold;

/// <summary>
/// A view of one hero that lives in a host, which hands it everything at each showing. It draws once it has started and has a slot.
/// What the player does in it is told to the host.
/// </summary>
[ForScripts]
public abstract class HostedHeroView : UIAutoCommitBehaviour, IHostedView
{
    FormationItemValue? mData;

    /// <summary>The slot with its hero.</summary>
    public FormationItemValue? Data
    {
        get => mData;
        set
        {
            mData = value;
            InvalidNow();
        }
    }

    /// <summary>Hears what happens here; without one nobody does.</summary>
    public TypeEventHandler? Handler { get; set; }

    /// <summary>Another player's hero can only be looked at.</summary>
    public bool IsCheckOthers { get; set; }

    protected HeroValue? Hero => mData?.hero;

    /// <summary>When an answer was lost the hero may have grown without a word.</summary>
    protected override void OnStart()
    {
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => InvalidNow());
        base.OnStart();
    }

    void IHostedView.ShowHosted(FormationItemValue? slot, FormationPromoteType type, TypeEventHandler? handler, bool isCheckOthers)
    {
        (Handler, IsCheckOthers) = (handler, isCheckOthers);
        Data = slot;
    }

    protected void Tell(string type, object? data) => Handler?.Invoke(type, data);
}
