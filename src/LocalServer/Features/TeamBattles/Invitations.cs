namespace Sixfold.LocalServer.Features;

/// <summary>Invitations into the teams of treasure hunters. None sets out yet, so whoever comes is too late.</summary>
static class Invitations
{
    const int MostADay = 5;

    [Answers(38, 10)]
    static object Left() => new { curnum = 0, maxnum = MostADay };

    [Answers(38, 1)]
    static void SetOut() => throw new Refusal("图上的路还没探明，先把它收好");

    [Answers(38, 4)]
    static void Join() => throw new Refusal("队伍已经出发了，下次早点来");
}
