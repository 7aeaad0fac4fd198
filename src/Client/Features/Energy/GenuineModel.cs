namespace Sixfold;

/// <summary>Orbs of genuine energy: practice, calls, exchange, and how they grow. Who wears them is the line-up's business.</summary>
[ForScripts]
public sealed partial class GenuineModel : RemoteModel
{
    /// <summary>Comes out of practice like an orb, but is only counted.</summary>
    [NotForScripts] public const int PieceOrb = 71086;

    /// <summary>The resource as which screens show pieces.</summary>
    [NotForScripts] public const int PieceResource = 99912;

    static readonly string[] nameColours =
        [ColorConfig.BlackString, "[ffffff]", ColorConfig.GreenString, ColorConfig.BlueString, ColorConfig.PurpleString, ColorConfig.OrangeString, "[ff0000]"];

    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

    public GenuineModel() : base(6, ActionResult.Type.ALERT)
    {
        Answer<GenuineVO>(1, OnPractice);
        Answer<ASObject>(2, reply => Draw(reply, GenuineEventType.START_GENUINE_RESULT), refused: OnNothingDrawn);
        Answer<ASObject>(3, reply => Draw(reply, GenuineEventType.CALL_GENUINE_RESULT), ActionResult.Type.LABEL, OnNothingDrawn);
        Answer<ASObject>(4, OnExchange, ActionResult.Type.LABEL);
        Answer<ASObject>(5, OnExchanged, ActionResult.Type.LABEL);
        Answer<ASObject>(7, OnFed);
        Answer<ASObject>(11, OnQuickCall, refused: OnNothingDrawn);
        Answer<ASObject>(12, reply => NotifyAnObserver(GenuineEventType.ON_UP_ENERGY_QULITY_SUCCEED, ObjectHelper.Get<GenuineValue>(reply["listvo"])));
        Answer<ASObject>(13, OnSmartlyFed);
    }

    /// <summary>The state of practice, with all orbs in store.</summary>
    public GenuineVO GenuineVO { get; } = new();

    /// <summary>Pieces that buy orbs.</summary>
    public int Piece { get; private set; }

    /// <summary>The page that the hub opens on next: 0 practice, 1 exchange, 2 the store.</summary>
    public int OpenType { get; set; }

    /// <summary>There is a state to show.</summary>
    public bool Invalidate { get; set; }

    public void DoGetGenuineListRequest() => Ask(1);

    /// <summary>All orbs, for the player's store.</summary>
    [NotForScripts]
    public void DoGetGenuines() => Ask(6);

    /// <param name="args">"num": how often.</param>
    public void DoStartGenuineRequest(ASObject args) => Send(2, args);

    public void DoCallGenuineRequest() => Send(3);

    /// <summary>Calls without asking, now and from now on.</summary>
    public void DoQuickEnergyRequest() => Send(11);

    public void DoOpenChangeEnergyRequest() => Ask(4);

    /// <param name="args">"item_id": the orb to be had.</param>
    public void DoChangeEnergyRequest(ASObject args) => Send(5, args);

    /// <param name="args">"etid": the orb that grows; "istr": the numbers of those that it takes in, each with a "," behind it.</param>
    public void DoUpEnergyLevelRequest(ASObject args) => Send(7, args);

    public void DoUpEnergyQuality(int etid) => Send(12, new ASObject { ["etid"] = etid });

    /// <param name="type1">What of the new orbs is kept.</param>
    /// <param name="type2">How far the orb grows.</param>
    /// <param name="type3">How much silver may go.</param>
    public void DoGenuineSmartStrength(int etid, string type1, int type2, int type3) =>
        Send(13, new ASObject { ["etid"] = etid, ["type1"] = type1, ["type2"] = type2, ["type3"] = type3 });

    /// <summary>The colour in which notices write the name of an orb.</summary>
    public static string SetGenuineName(int quality) => nameColours[Math.Clamp(quality, 0, nameColours.Length - 1)];
}
