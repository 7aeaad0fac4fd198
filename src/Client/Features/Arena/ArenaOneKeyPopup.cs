/*
 * Offers as many fights as the player's endurance pays for and sends the chosen number to the
 * model. The popup stays open after sending: a successful answer sets the form back to the usual
 * count, while a mere change of endurance redraws it around the player's choice. On closing,
 * CloseHandler gets the opponent's row.
 */
namespace Sixfold;

/// <summary>Several fights at once against somebody weaker.</summary>
[ForScripts]
[OnTemplate("Arena/ArenaOneKeyPopup")]
public sealed class ArenaOneKeyPopup : SinglePopup<ArenaOneKeyPopup>
{
    const int costOfFight = 2;
    const int usual = 5;

    [Child("Form")] CountForm mForm;
    [Child("Form/Tips")] Label mTips;

    readonly ArenaModel mModel = ModelManager.GetModel<ArenaModel>();
    ArenaDefianterInfoValue mOpponent = new();
    /// <summary>
    /// The endurance the form was last built with; Follow compares against it, so that other
    /// changes to the user leave the form alone.
    /// </summary>
    int mEndurance;

    public EventHandler? CloseHandler { get; set; }

    /// <summary>The opponent's row.</summary>
    public object? Data
    {
        set
        {
            // Anything but an opponent's row becomes an empty record, so the later reads never
            // meet null.
            mOpponent = value as ArenaDefianterInfoValue ?? new ArenaDefianterInfoValue();
            InvalidNow();
        }
    }

    public static ArenaOneKeyPopup? Show(object data, EventHandler? closeHandler)
    {
        if (OpenOne() is not { } popup)
            return null;
        (popup.Data, popup.CloseHandler) = (data, closeHandler);
        return popup;
    }

    protected override void OnStart()
    {
        base.OnStart();
        this.Observe(mModel, ArenaEventType.RANKING_MORE_FIGHT_SUCCESS, _ => InvalidNow());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => Follow());
    }

    protected override void CommitData() => ShowEndurance(usual);

    /// <summary>It grows with time and wine, and is spent by fights whose answer was lost.</summary>
    void Follow()
    {
        if (GlobalModel.GetUser().endurace != mEndurance)
            ShowEndurance(mForm.Count);
    }

    void ShowEndurance(int count)
    {
        mEndurance = GlobalModel.GetUser().endurace;
        // Whole fights only: 11 endurance allows 5, and one point is left over.
        mForm.Begin(mEndurance / costOfFight, count);
        mTips.Text = $"当前耐力：{mEndurance}";
    }

    protected override void OnClosed() => CloseHandler?.Invoke(mOpponent);

    public void OnConfirm()
    {
        // Looks at the current endurance and not at the form; with less than one fight's cost the
        // popup closes and the item alert takes its place.
        if (GlobalModel.GetUser().endurace >= costOfFight)
        {
            mModel.DoOneKeyChallenge(mOpponent.order_num, mOpponent.userid, mForm.Count);
            return;
        }

        Close();
        ItemAlert.Show(ItemAlert.ENDURACE, 0);
    }
}
