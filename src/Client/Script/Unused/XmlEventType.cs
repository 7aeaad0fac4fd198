/*
 * Holds an event name as a compile-time constant, usable in switch cases.
 */
namespace Sixfold;

[ForScripts]
public static class XmlEventType
{
    public const string READ_COMPLETE = "ReadComplete";
}
