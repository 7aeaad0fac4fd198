/*
 * Feeds short XML texts to TableReader and looks the records up through XmlModel. The reader gives
 * a dictionary from key text to a record of the named class; XmlModel collects such dictionaries
 * by class name and finds rows by number. Its tables outlive a test unless ModelManager is
 * disposed, which Dispose does.
 */
using System.Xml;

namespace Sixfold.Tests;

public sealed class TableReaderTests : IDisposable
{
    readonly ClientLog log = new();

    public void Dispose()
    {
        log.Dispose();
        ModelManager.DisposeInstance();
    }

    [Fact]
    public void RowsBecomeRecords()
    {
        var rows = TableReader.Read("""
            <?xml version="1.0" encoding="utf-8"?>
            <root><group>
              <data id="5" name="first" initial="1"/>
              <data id="05" initial="many" max="7" expand2="b" expand21="x"/>
              <data name="without a key" id=""/>
              <other id="9"/>
              <data max="3" id="5" name="second"/>
            </group></root>
            """, nameof(XmlBagAdd));

        // Keys are compared as texts, so "5" and "05" stay apart though both give id 5. The empty
        // key and the other element are dropped.
        Assert.Equal(["5", "05"], rows.Keys);
        var (first, second) = ((XmlBagAdd)rows["5"], (XmlBagAdd)rows["05"]);
        // initial is 0 and not 1: the later row replaces the whole record instead of being merged
        // into it.
        Assert.Equal((5, "second", 0, 3), (first.id, first.name, first.initial, first.max));
        // "many" is no number, so initial stays 0 and a line is logged. expand2 fills expand[1],
        // and expand21 doesn't disturb it.
        Assert.Equal((5, "", 0, 7, null, "b"), (second.id, second.name, second.initial, second.max, second.expand[0], second.expand[1]));
        Assert.Contains("Set Value Failed!!  Type:XmlBagAdd  Name:initial", log.Lines);
    }

    [Fact]
    public void ATableIsReadWholeOrNotAtAll()
    {
        Assert.Throws<XmlException>(() => TableReader.Read("<root><data id=\"1\"/>", nameof(XmlBagAdd)));
        // Unlike initial above, a bad lv3 ends the reading with an exception.
        Assert.Throws<FormatException>(() => TableReader.Read("<data id=\"1\" lv3=\"x\"/>", nameof(XmlHeroLevelUp)));
        Assert.Empty(TableReader.Read("<data id=\"1\"/>", "XmlNobody"));
    }

    [Fact]
    public void RowsAreFoundByKeyAndInTheirOrder()
    {
        XmlModel.GetInstance().AddXml(nameof(XmlGifts), TableReader.Read("<r><data id=\"2\" name=\"two\"/><data id=\"1\"/></r>", nameof(XmlGifts)));
        XmlModel.GetInstance().AddXml(nameof(XmlGifts), TableReader.Read("<r><data id=\"2\" name=\"late\"/><data id=\"3\"/></r>", nameof(XmlGifts)));
        // Between two added tables the first row with a key stays, while within one text the last
        // one wins.
        Assert.Equal([2, 1, 3], XmlModel.GetAll<XmlGifts>().Select(row => row.id));
        Assert.Equal("two", XmlModel.Get<XmlGifts>(2)?.name);
        Assert.Null(XmlModel.Get<XmlGifts>(4));
        Assert.Empty(XmlModel.GetAll<XmlHero>());
        ModelManager.DisposeInstance();
        Assert.Null(XmlModel.Get<XmlGifts>(2));
    }
}
