namespace Sixfold;

[ForScripts]
public sealed class GameManager
{
    static GameManager? instance;

    public static GameManager GetInstance() => instance ??= new GameManager();

    public void RetrunLogin()
    {
    }
}
