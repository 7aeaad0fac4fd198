namespace Sixfold;

/// <summary>What is heard while duels are watched, and afterwards in the siege's own screen.</summary>
static class DuelMusic
{
    public static void Begin() => AudioManager.GetInstance().PlayMusic("fight_bg1", true);

    public static void End() => AudioManager.GetInstance().PlayMusic("dungeon_bg3", true);
}
