using System.Collections.Concurrent;
using System.Globalization;

namespace Sixfold.LocalServer;

/// <summary>Times that come every day or on some days of each week, as people write them: "20:00", "Sat 20:00", "Mon Tue 12:00 18:00".</summary>
sealed class WeekTimes
{
    const int DaysOfWeek = 7;

    static readonly ConcurrentDictionary<string, WeekTimes> known = [];
    static readonly string[] names = CultureInfo.InvariantCulture.DateTimeFormat.AbbreviatedDayNames;

    readonly HashSet<DayOfWeek> days = [];
    readonly SortedSet<TimeOnly> hours = [];

    WeekTimes(string text)
    {
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (Array.IndexOf(names, word) is >= 0 and var day)
                days.Add((DayOfWeek)day);
            else
                hours.Add(TimeOnly.ParseExact(word, "H:mm", CultureInfo.InvariantCulture));
        if (hours.Count == 0)
            throw new FormatException($"\"{text}\" names no time of day");
    }

    public static WeekTimes Read(string text) => known.GetOrAdd(text, static text => new WeekTimes(text));

    public static DateOnly MondayOf(DateOnly day) => day.AddDays(-(((int)day.DayOfWeek + 6) % DaysOfWeek));

    /// <summary>In UTC seconds and in their order, those after one moment and up to another.</summary>
    public IEnumerable<int> Between(int after, int until, TimeZoneInfo zone)
    {
        for (var day = DayOf(after, zone); day <= DayOf(until, zone); day = day.AddDays(1))
            foreach (var time in On(day, zone).Where(time => time > after && time <= until))
                yield return time;
    }

    public int Last(int now, TimeZoneInfo zone) =>
        Enumerable.Range(0, DaysOfWeek + 1).SelectMany(ago => On(DayOf(now, zone).AddDays(-ago), zone).Reverse()).First(time => time <= now);

    public int Next(int now, TimeZoneInfo zone) =>
        Enumerable.Range(0, DaysOfWeek + 1).SelectMany(days => On(DayOf(now, zone).AddDays(days), zone)).First(time => time > now);

    public static DateOnly DayOf(int time, TimeZoneInfo zone) =>
        DateOnly.FromDateTime(TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(time), zone).DateTime);

    /// <summary>In UTC seconds, with the clock as it goes at that very hour: twice a year it is changed. Of an hour that comes twice the first counts, of one that is left out its end.</summary>
    public static int MomentOf(DateOnly day, TimeOnly hour, TimeZoneInfo zone)
    {
        var local = day.ToDateTime(hour);
        var offset = zone.IsAmbiguousTime(local) ? zone.GetAmbiguousTimeOffsets(local).Max() : zone.GetUtcOffset(local);
        return (int)new DateTimeOffset(local, offset).ToUnixTimeSeconds();
    }

    IEnumerable<int> On(DateOnly day, TimeZoneInfo zone) =>
        days.Count > 0 && !days.Contains(day.DayOfWeek) ? [] : hours.Select(hour => MomentOf(day, hour, zone));
}
