namespace Sixfold;

/// <summary>Whoever watches a tree grows tired of it.</summary>
static class Weariness
{
    /// <summary>The state of somebody who has held his tree for so many seconds; none while he is fresh.</summary>
    public static XmlFactoryOverload? After(long seconds) => XmlModel.GetAll<XmlFactoryOverload>().FindLast(row => row.hold_time <= seconds);
}
