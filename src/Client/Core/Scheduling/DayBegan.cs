namespace Sixfold;

/// <summary>It is midnight on the server: what can be had a few times a day can be had again.</summary>
readonly record struct DayBegan;

/// <summary>A full hour of the server, from 0 to 23.</summary>
readonly record struct HourBegan(int Hour);

/// <summary>A full or half hour of the server: rounds, events and offers begin and end then.</summary>
readonly record struct HalfHourBegan;
