using System.Reflection;

namespace Sixfold.Workbench;

/// <summary>
/// Marks a static method that opens a view with example data: <c>[Sample("Common/Alert", "two buttons")] static void Two(ClientHost host)</c>.
/// Several for one template show its forms. They are found in every class of this assembly.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SampleAttribute(string template, string form = "") : Attribute
{
    public string Template { get; } = template;

    public string Form { get; } = form;
}

/// <summary>One form of a view that can be looked at.</summary>
sealed record Sample(string Template, string Form, Action<ClientHost> Show)
{
    public string Title => Form.Length == 0 ? Template : $"{Template}: {Form}";

    /// <summary>All of a template; one that only puts it on the screen when nobody wrote any.</summary>
    public static IEnumerable<Sample> Of(string template) => written.Value[template].DefaultIfEmpty(new Sample(template, "", host => host.Put(template)));

    static readonly Lazy<ILookup<string, Sample>> written = new(static () =>
        (from type in Assembly.GetExecutingAssembly().GetTypes()
         from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
         from mark in method.GetCustomAttributes<SampleAttribute>()
         select new Sample(mark.Template, mark.Form, method.CreateDelegate<Action<ClientHost>>())).ToLookup(static sample => sample.Template));
}
