/*
 * Shows the explanation popup with texts of different length and colour. Each is a single call,
 * except that Dragged starts from Long, waits half a second and then pulls the sheet by 300.
 */
namespace Sixfold.Workbench.Samples;

static class Explaining
{
    [Sample("Controls/ExplainPopup", "short")]
    static void Short(ClientHost host) => ExplainPopup.Show("[000000]\n1.捐献2000共主币即可成为天下共主。");

    [Sample("Controls/ExplainPopup", "coloured")]
    static void Coloured(ClientHost host) => ExplainPopup.Show(
        "[000000]1.出战状态下的阵法能将自身所带属性提供给上阵的每一位伙伴，[2AB300]最多[-]只能有一个阵法处于出战状态。\n\n2.阵法可以通过吸收经验卷轴或阵法碎片来获得升级经验，或使用元宝直接升级。\n\n3.所有阵法共用一个阵法等级，需要激活[2AB300]更高级的[-]阵法才能提高阵法等级上限。");

    /// <summary>
    /// Sixteen numbered paragraphs with blank lines between them, which also give Dragged a long
    /// sheet to pull.
    /// </summary>
    [Sample("Controls/ExplainPopup", "long")]
    static void Long(ClientHost host) => ExplainPopup.Show(string.Join("\n\n", Enumerable.Range(1, 16).Select(static i =>
        $"{i}.每次挑战需要消耗1次挑战次数，次数每15分钟恢复1次，上限为40次，次数达到上限将不会继续恢复，通过元宝可购买额外次数。")));

    [Sample("Controls/ExplainPopup", "long, dragged")]
    static void Dragged(ClientHost host)
    {
        Long(host);
        host.Run(0.5f);
        host.Drag("ExplainPopup(Clone)/Sheet", 0, 300);
    }
}
