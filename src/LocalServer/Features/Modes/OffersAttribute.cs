namespace Sixfold.LocalServer.Features;

/// <summary>
/// A static method that says in a few words what a mode still has for the player: <c>[Offers("Arena")] static string Left(Player player) => "…"</c>.
/// The hub shows it on the card of the module that is named.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class OffersAttribute(string module) : Attribute
{
    public string Module => module;
}
