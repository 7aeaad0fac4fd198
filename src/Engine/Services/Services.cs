namespace Sixfold.Engine;

/// <summary>The services of this process; tests put their own here.</summary>
public static class Services
{
    public static IPreferences Preferences { get; set; } = null!;

    public static ICredentials Credentials { get; set; } = null!;

    public static IWeb Web { get; set; } = null!;

    public static IDesktop Desktop { get; set; } = null!;

    /// <summary>UTC and the zone; a fake one in tests.</summary>
    public static TimeProvider Clock { get; set; } = TimeProvider.System;

    public static Random Random { get; set; } = Random.Shared;
}
