namespace Sixfold;

/// <summary>A module is about to take the place of the current one, and of the popups that belong to that.</summary>
readonly record struct ModuleEntered(string Name);

/// <summary>Somebody has asked for this module.</summary>
readonly record struct ModuleAsked(string Name);

readonly record struct ModuleClosed(string Name);

/// <summary>The player has closed a module, and the one that it leads back to is about to open.</summary>
readonly record struct ModuleLedBack(string Name, string To);

/// <summary>The city was covered, or is there again.</summary>
readonly record struct CityShown(bool IsShown);
