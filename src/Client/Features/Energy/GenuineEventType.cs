/*
 * Names the events about orbs and practice. GenuineController observes the list result and the
 * opening of the exchange.
 */
namespace Sixfold;

[ForScripts]
public static class GenuineEventType
{
    public const string GET_GENUINE_LIST_RESULT = "getGenuineListResult";
    public const string START_GENUINE_RESULT = "startGenuineResult";
    public const string CALL_GENUINE_RESULT = "CallGenuineResult";
    public const string BTN_RESULT = "BtnResult";
    /// <summary>
    /// Carries a GenuineVO, whose listvo becomes the content of the exchange page.
    /// </summary>
    public const string OPEN_CHANGE_ENERGY_RESULT = "openChangeEnergyResult";
    public const string CHANGE_ENERGY_RESULT = "changeEnergyResult";
    public const string UP_ENERGY_LEVEL_RESULT = "UpEnergyLevelResult";
    public const string ON_UP_ENERGY_QULITY_SUCCEED = "OnUpEnergyQulitySucceed";
}
