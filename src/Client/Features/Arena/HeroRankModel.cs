namespace Sixfold;

[ForScripts]
public sealed class HeroRankModel : Model
{
    public void DoOpenHeroRank() => SocketManager.GetInstance().PushMessage(14, 10);
}
