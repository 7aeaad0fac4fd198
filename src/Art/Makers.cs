/*
 * Finds the concrete IMaker classes by reflection, creates each through its parameterless
 * constructor, without which this throws, and joins their lists in ordinal name order, independent
 * of culture.
 */
using System.Reflection;

namespace Sixfold.Art;

/// <summary>All makers of this assembly.</summary>
public static class Makers
{
    public static IEnumerable<MadeFile> List(string contentFolder) => Assembly.GetExecutingAssembly().GetTypes()
        .Where(type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(IMaker)))
        .OrderBy(type => type.FullName, StringComparer.Ordinal)
        .SelectMany(type => ((IMaker)Activator.CreateInstance(type)!).List(contentFolder));
}
