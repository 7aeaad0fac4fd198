/*
 * Keeps the wheel's prizes and winners and passes the server's answers on as events. Command 62
 * loads everything, 63 plays.
 */
namespace Sixfold;

/// <summary>The guild's wheel of fortune.</summary>
[ForScripts]
public sealed class ArmyGroupTurntableModel : RemoteModel
{
    public const string OPENED = "OpenBpDrawSuccess";
    public const string WON = "ProcBpDrawSuccess";
    public const string REFUSED = "ProcBpDrawFailed";

    public ArmyGroupTurntableModel() : base(9)
    {
        Answer<OpenFamilyBpDrawListVO>(62, OnOpened);
        Answer<OpenFamilyBpDrawListVO>(63, OnWon, refused: () => NotifyAnObserver(REFUSED));
    }

    public OpenFamilyBpDrawListVO Data { get; private set; } = new();

    public void OpenBpDraw() => Ask(62);

    public void DoRollLuckyPlate(long num) => Send(63, new ASObject { ["num"] = num });

    void OnOpened(OpenFamilyBpDrawListVO value)
    {
        Data = value;
        NotifyAnObserver(OPENED);
    }

    /// <summary>
    /// Takes over only the two lists and leaves the rest of Data as 62 brought it. They are stored
    /// before WON is raised, because the controller looks the won ids up in Data.drawlist at once.
    /// </summary>
    void OnWon(OpenFamilyBpDrawListVO value)
    {
        (Data.listvo, Data.drawlist) = (value.listvo, value.drawlist);
        NotifyAnObserver(WON, value.charr);
    }
}
