/*
 * Carries a fight's battle key, battle type and win value.
 */
namespace Sixfold;

[ForScripts]
public sealed class TopFightTusedayRetValue
{
    public string battle_key = "";
    public string battle_type = "";
    public int win;
}
