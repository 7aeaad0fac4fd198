namespace Sixfold;

// What the screens ask of the server.
public sealed partial class FormationModel
{
    /// <summary>The place of an orb that is being taken off.</summary>
    public int setdownPosition;

    /// <summary>The state of the partner slots has been asked for.</summary>
    public bool IsGetPartnerPosState { get; set; }

    public void DoGetPartnerPosState()
    {
        if (IsGetPartnerPosState)
            return;
        IsGetPartnerPosState = true;
        Ask(4);
    }

    /// <summary>Puts a hero into a slot, also one for partners.</summary>
    public void DoLineupHero(int hpos, int tid) =>
        Send(hpos < firstPartner ? 5 : 6, new ASObject { ["pos"] = hpos, ["htid"] = tid });

    public void DoLineDownParner(int hpos, int tid) => Send(7, new ASObject { ["pos"] = hpos, ["htid"] = tid });

    /// <summary>Moves heroes between the cells of the grid.</summary>
    /// <param name="args">The cells "pos1" and "pos2", and who shall stand there: "tid1" and "tid2", 0 for nobody.</param>
    public void DoChangePosition(ASObject args) => Send(8, args);

    public void DoSetupItem(int hpos, int tid, int minorType) => PushItem(17, hpos, tid, minorType);

    public void DoSetdownItem(int hpos, int tid, int minorType) => PushItem(18, hpos, tid, minorType);

    void PushItem(int command, int hpos, int tid, int minorType) =>
        Send(command, new ASObject { ["pos"] = hpos, ["etid"] = tid, ["minor_type"] = minorType }, of: 3);

    /// <summary>Has the server choose the best equipment and treasures.</summary>
    public void DoOneSetEquip(int hpos) => Send(19, new ASObject { ["pos"] = hpos }, of: 3);

    public void DoSetupGenuine(int hpos, int tid, int minorType) => PushOrb(8, hpos, tid, minorType);

    public void DoSetdownGenuine(int hpos, int tid, int minorType)
    {
        setdownPosition = minorType;
        PushOrb(10, hpos, tid, minorType);
    }

    void PushOrb(int command, int hpos, int tid, int position) =>
        Send(command, new ASObject { ["hpos"] = hpos, ["etid"] = tid, ["position"] = position }, of: 6);

    public void DoOneSetGenuine(int hpos) => Send(9, new ASObject { ["hpos"] = hpos }, of: 6);

    public void DoOneKeyIntensify(int pos) => Send(23, new ASObject { ["pos"] = pos }, of: 3);

    public void DoBuyPartnerPos(int pos) => Send(20, new ASObject { ["pos"] = pos });

    public void DoChooseUpAssociation(int htid, int ctype) => Send(21, new ASObject { ["htid"] = htid, ["ctype"] = ctype });

    public void DoResetAssociation(int htid) => Send(22, new ASObject { ["htid"] = htid });
}
