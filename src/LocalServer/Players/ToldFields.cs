using System.Globalization;
using System.Reflection;

namespace Sixfold.LocalServer;

/// <summary>What the client knows of its player's record, so that it hears of every change and of nothing else.</summary>
sealed class ToldFields
{
    /// <summary>The client counts these down by itself; they are told anew when their stamina changes, and kept nowhere.</summary>
    public static readonly string[] Countdowns =
        [nameof(UserValue.order_left_time), nameof(UserValue.order_full_time), nameof(UserValue.endu_left_time), nameof(UserValue.endu_full_time)];

    static readonly FieldInfo[] fields = [.. typeof(UserValue).GetFields()
        .Where(field => (field.FieldType == typeof(int) || field.FieldType == typeof(long) || field.FieldType == typeof(string)) && !Countdowns.Contains(field.Name))];

    readonly Dictionary<string, object?> told = [];

    public ToldFields(UserValue user)
    {
        foreach (var field in fields)
            told[field.Name] = field.GetValue(user);
    }

    public void Take(UserValue user, string field) => told[field] = typeof(UserValue).GetField(field)!.GetValue(user);

    public List<UserChangeValue> TakeChanges(UserValue user)
    {
        var changes = new List<UserChangeValue>();
        foreach (var field in fields)
        {
            var value = field.GetValue(user);
            if (Equals(value, told[field.Name]))
                continue;
            told[field.Name] = value;
            changes.Add(Change(field.Name, value));
        }

        if (changes.Any(change => change.type is nameof(UserValue.orders) or nameof(UserValue.endurace)))
            changes.AddRange(Countdowns.Select(name => Change(name, typeof(UserValue).GetField(name)!.GetValue(user))));
        return changes;
    }

    static UserChangeValue Change(string field, object? value) =>
        new() { type = field, value = Convert.ToString(value, CultureInfo.InvariantCulture) ?? "" };
}
