namespace Sixfold;

/// <summary>A fight between guilds that can be watched duel by duel.</summary>
/// <param name="Place">Which of the fights for a building it is.</param>
/// <param name="Answered">What the model tells when the answer has come.</param>
/// <param name="Ask">Asks for the next duel.</param>
/// <param name="One">The guilds, where two are meant.</param>
sealed record WatchedFight(int Day, int City, int Place, string Answered, Action Ask, string One = "", string Other = "");
