/*
 * Fetches notices by number, keeps the latest of each in mMap and passes it to the observers.
 */
namespace Sixfold;

/// <summary>Notices of events that double something, by their numbers.</summary>
[ForScripts]
public sealed class WelfareActivityModel : RemoteModel
{
    const int Notice = 17;

    readonly Dictionary<int, WelfareActivityValue> mMap = [];

    public WelfareActivityModel() : base(24) => Answer<WelfareActivityValue>(Notice, (notice, request) =>
    {
        // The key comes from the request, under the "active_id" that DoInitialize wrote.
        mMap[request.Int("active_id")] = notice;
        NotifyAnObserver(WelfareActivityEventType.INIT_SUCCEED, notice);
    });

    public void DoInitialize(int id) => Ask(Notice, new ASObject { ["active_id"] = id });

    /// <summary>
    /// Null for a number whose notice has not arrived.
    /// </summary>
    public WelfareActivityValue? GetActivityData(int id) => mMap.GetValueOrDefault(id);
}
