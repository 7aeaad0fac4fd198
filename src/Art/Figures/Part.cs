using System.Globalization;
using System.Reflection;

namespace Sixfold.Art.Figures;

/// <summary>Finds the drawing that a description names: "twin-swords" is the method TwinSwords.</summary>
static class Part
{
    public static Action<Figure> Find(Type drawings, string name)
    {
        var method = string.Concat(name.Split('-').Select(CultureInfo.InvariantCulture.TextInfo.ToTitleCase));
        return drawings.GetMethod(method, BindingFlags.Public | BindingFlags.Static)?.CreateDelegate<Action<Figure>>() 
            ?? throw new InvalidDataException($"{drawings.Name} has no drawing for \"{name}\".");
    }
}
