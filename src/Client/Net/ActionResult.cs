using ProtoBuf;

namespace Sixfold;

/// <summary>The status that the server puts under "actionResult" into its replies.</summary>
[ProtoContract]
[ForScripts]
public class ActionResult
{
    public const int OK = 1;
    public const int FAIL = 0;

    /// <summary>How a plain failure is shown.</summary>
    public enum Type
    {
        NONE,
        ALERT,
        LABEL,
    }

    [ProtoMember(1)] public int status;
    [ProtoMember(2)] public int result;
    [ProtoMember(3)] public string msg = "";
    [ProtoMember(4)] public int gold;
    [ProtoMember(5)] public int silver;
    [ProtoMember(6)] public int orders;
    [ProtoMember(7)] public int exp;
    [ProtoMember(8)] public int max_exp;
    [ProtoMember(9)] public int level;
    [ProtoMember(10)] public int cold_time;

    public static bool Check(object? obj, bool alert) => Check(ObjectHelper.Get<ActionResult>(obj), alert, false);

    public static bool Check(object? obj, Type type) => Check(ObjectHelper.Get<ActionResult>(obj), type == Type.ALERT, type == Type.LABEL);

    /// <summary>True for success only. Every failure is shown in the server's words, whatever its status.</summary>
    [NotForScripts]
    public static bool CheckPlain(object? obj, Type type)
    {
        var read = ObjectHelper.Get<ActionResult>(obj);
        if (read.result == OK)
            return true;
        if (type == Type.ALERT)
            Alert.Show(read.msg);
        else if (type == Type.LABEL)
            LabelAlert.Show(read.msg);
        return false;
    }

    public static bool Check(ActionResult? result, bool alert) => Check(result, alert, false);

    /// <summary>True for success only. Shortages open the popup that helps; a plain failure is shown as asked.</summary>
    public static bool Check(ActionResult? result, bool alert, bool label)
    {
        if (result?.result != FAIL)
            return result?.result == OK;
        Logger.Log("Action Result Failed: " + result.msg);
        switch (result.status)
        {
            case 0 when alert:
                Alert.Show(result.msg);
                break;
            case 0 when label:
            case MajorType.Silver or MajorType.SoulJade:
                LabelAlert.Show(result.msg);
                break;
            default:
                News.Tell(new Shortage(result.status));
                break;
        }

        return false;
    }
}
