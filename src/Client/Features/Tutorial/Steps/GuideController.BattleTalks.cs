/*
 * Plays the talks that interrupt certain fights, one block of numbered steps to a fight. Each
 * block starts with TakeOver and BringIn and then shows its talk lines one step at a time. It
 * closes in one of two ways: FightOn lets the fight run on by itself, or Strike falls between two
 * parts of the talk and CloseAndShowResult comes after the last line. No step here tests a
 * condition or jumps, so the order within a block is simply that of the numbers. The blocks
 * themselves are grouped by their ending, which is why 29000 stands below 37000.
 */
namespace Sixfold;

/// <summary>Talks in fights of later chapters.</summary>
public sealed partial class GuideController
{
    /// <summary>
    /// The fight is taken over before anybody is brought in or speaks; the guided fights of the
    /// campaign steps keep the same order, for example 20008 and 20009.
    /// </summary>
    public void Action28000() => TakeOver();
    public void Action28001() => BringIn();
    public void Action28002() => CreateTalker(127);
    public void Action28003() => CreateTalker(128);
    /// <summary>
    /// The block is over here without an End step or a result step, because the fight goes on
    /// unguided from this point.
    /// </summary>
    public void Action28004() => FightOn();

    public void Action30000() => TakeOver();
    public void Action30001() => BringIn();
    public void Action30002() => CreateTalker(136);
    public void Action30003() => CreateTalker(137);
    public void Action30004() => CreateTalker(138);
    public void Action30005() => CreateTalker(139);
    public void Action30006() => CreateTalker(140);
    public void Action30007() => CreateTalker(141);
    /// <summary>
    /// The numbers run from 136 to 141 and then go back to 128, the line that 28003 shows as well.
    /// </summary>
    public void Action30008() => CreateTalker(128);
    public void Action30009() => FightOn();

    /// <summary>
    /// From this block on, the talk numbers run on without a gap in the order of the block numbers,
    /// not of their place here: 168 to 173 in this one, 174 to 179 in 32000, and so on up to 234 in
    /// 39000. A new line in the middle either breaks that run or moves the numbers after it.
    /// </summary>
    public void Action31000() => TakeOver();
    public void Action31001() => BringIn();
    public void Action31002() => CreateTalker(168);
    public void Action31003() => CreateTalker(169);
    public void Action31004() => CreateTalker(170);
    public void Action31005() => CreateTalker(171);
    public void Action31006() => CreateTalker(172);
    public void Action31007() => CreateTalker(173);
    public void Action31008() => FightOn();

    public void Action32000() => TakeOver();
    public void Action32001() => BringIn();
    public void Action32002() => CreateTalker(174);
    public void Action32003() => CreateTalker(175);
    public void Action32004() => CreateTalker(176);
    public void Action32005() => CreateTalker(177);
    public void Action32006() => CreateTalker(178);
    public void Action32007() => CreateTalker(179);
    public void Action32008() => FightOn();

    public void Action33000() => TakeOver();
    public void Action33001() => BringIn();
    public void Action33002() => CreateTalker(180);
    public void Action33003() => CreateTalker(181);
    public void Action33004() => CreateTalker(182);
    public void Action33005() => CreateTalker(183);
    public void Action33006() => FightOn();

    public void Action34000() => TakeOver();
    public void Action34001() => BringIn();
    public void Action34002() => CreateTalker(184);
    public void Action34003() => CreateTalker(185);
    public void Action34004() => CreateTalker(186);
    public void Action34005() => CreateTalker(187);
    public void Action34006() => CreateTalker(188);
    public void Action34007() => CreateTalker(189);
    public void Action34008() => CreateTalker(190);
    public void Action34009() => CreateTalker(191);
    public void Action34010() => CreateTalker(192);
    public void Action34011() => FightOn();

    /// <summary>
    /// The talk goes on at 200 because 193 to 199 belong to the 35000 block, which stands further
    /// down with the fights that end in a strike.
    /// </summary>
    public void Action36000() => TakeOver();
    public void Action36001() => BringIn();
    public void Action36002() => CreateTalker(200);
    public void Action36003() => CreateTalker(201);
    public void Action36004() => CreateTalker(202);
    public void Action36005() => CreateTalker(203);
    public void Action36006() => CreateTalker(204);
    public void Action36007() => CreateTalker(205);
    public void Action36008() => CreateTalker(206);
    public void Action36009() => CreateTalker(207);
    public void Action36010() => CreateTalker(208);
    public void Action36011() => CreateTalker(209);
    public void Action36012() => FightOn();

    public void Action37000() => TakeOver();
    public void Action37001() => BringIn();
    public void Action37002() => CreateTalker(210);
    public void Action37003() => CreateTalker(211);
    public void Action37004() => CreateTalker(212);
    public void Action37005() => CreateTalker(213);
    public void Action37006() => CreateTalker(214);
    public void Action37007() => CreateTalker(215);
    public void Action37008() => CreateTalker(216);
    public void Action37009() => CreateTalker(217);
    public void Action37010() => FightOn();

    /// <summary>
    /// First of the blocks with a strike inside the talk: 129 to 133 are spoken before it, 134 and
    /// 135 after it.
    /// </summary>
    public void Action29000() => TakeOver();
    public void Action29001() => BringIn();
    public void Action29002() => CreateTalker(129);
    public void Action29003() => CreateTalker(130);
    public void Action29004() => CreateTalker(131);
    public void Action29005() => CreateTalker(132);
    public void Action29006() => CreateTalker(133);
    /// <summary>
    /// In 20018 the result follows the strike at once; here two more lines come first, so the
    /// result has to wait for the last step of the block.
    /// </summary>
    public void Action29007() => Strike();
    public void Action29008() => CreateTalker(134);
    public void Action29009() => CreateTalker(135);
    /// <summary>
    /// Must stay behind the last line, since the words after the strike belong in front of the
    /// result.
    /// </summary>
    public void Action29010() => CloseAndShowResult();

    public void Action35000() => TakeOver();
    public void Action35001() => BringIn();
    public void Action35002() => CreateTalker(193);
    public void Action35003() => CreateTalker(194);
    public void Action35004() => CreateTalker(195);
    /// <summary>
    /// Splits the talk after three lines, 193 to 195, and leaves four, 196 to 199, for afterwards.
    /// </summary>
    public void Action35005() => Strike();
    public void Action35006() => CreateTalker(196);
    public void Action35007() => CreateTalker(197);
    public void Action35008() => CreateTalker(198);
    public void Action35009() => CreateTalker(199);
    public void Action35010() => CloseAndShowResult();

    public void Action38000() => TakeOver();
    public void Action38001() => BringIn();
    public void Action38002() => CreateTalker(218);
    public void Action38003() => CreateTalker(219);
    public void Action38004() => CreateTalker(220);
    public void Action38005() => CreateTalker(221);
    /// <summary>
    /// Four lines, 218 to 221, lie before this strike and three, 222 to 224, after it.
    /// </summary>
    public void Action38006() => Strike();
    public void Action38007() => CreateTalker(222);
    public void Action38008() => CreateTalker(223);
    public void Action38009() => CreateTalker(224);
    public void Action38010() => CloseAndShowResult();

    public void Action39000() => TakeOver();
    public void Action39001() => BringIn();
    public void Action39002() => CreateTalker(225);
    public void Action39003() => CreateTalker(226);
    public void Action39004() => CreateTalker(227);
    public void Action39005() => CreateTalker(228);
    public void Action39006() => CreateTalker(229);
    public void Action39007() => CreateTalker(230);
    public void Action39008() => CreateTalker(231);
    /// <summary>
    /// Seven lines, 225 to 231, come before the strike and three, 232 to 234, before the result is
    /// shown.
    /// </summary>
    public void Action39009() => Strike();
    public void Action39010() => CreateTalker(232);
    public void Action39011() => CreateTalker(233);
    public void Action39012() => CreateTalker(234);
    public void Action39013() => CloseAndShowResult();
}
