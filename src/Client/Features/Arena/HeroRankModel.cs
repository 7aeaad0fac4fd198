/*
 * Sends the hero rank's question through the socket, on opening and as first question.
 */
namespace Sixfold;

[ForScripts]
public sealed class HeroRankModel : Model
{
    public void DoOpenHeroRank() => SocketManager.GetInstance().Ask(14, 10);

    [FirstQuestion(ModuleName.HeroRank)]
    static void AskFirst() => ModelManager.GetModel<HeroRankModel>().DoOpenHeroRank();
}
