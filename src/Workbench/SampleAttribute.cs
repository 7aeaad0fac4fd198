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

    /// <summary>All of a template; when nobody wrote any, one that only opens it.</summary>
    public static IEnumerable<Sample> Of(string template) => written.Value[template].DefaultIfEmpty(new Sample(template, "", host => Open(host, template)));

    static readonly Lazy<ILookup<string, Sample>> written = new(static () =>
        (from type in Assembly.GetExecutingAssembly().GetTypes()
         from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
         from mark in method.GetCustomAttributes<SampleAttribute>()
         select new Sample(mark.Template, mark.Form, method.CreateDelegate<Action<ClientHost>>())).ToLookup(static sample => sample.Template));

    /// <summary>Modules are opened by the game itself, for a player who is in it.</summary>
    static void Open(ClientHost host, string template)
    {
        var module = template.Split('/')[0];
        if (template != $"{module}/{module}Module" || module is ModuleName.Download or ModuleName.Login or ModuleName.Load)
        {
            host.Put(template);
            return;
        }

        host.OpenModule(module);
    }
}
