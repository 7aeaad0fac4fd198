/*
 * Damages, shortens or removes the file of a Store and checks what opening it again brings back.
 * Write stores a numbered day for sixty players, and Read opens the store anew and returns each
 * player's day. After Write(1) and Write(2) the file holds day 2 and its copy day 1, so the number
 * tells where a player's data came from. A 0 means that the data was lost, since a new Diary
 * starts with it.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;

namespace Sixfold.Tests;

/// <summary>What players have outlives damage to the world's file.</summary>
public sealed class WorldFileTests : IDisposable
{
    const int Players = 60;

    readonly string folder = Directory.CreateTempSubdirectory("sixfold").FullName;
    readonly ClientLog log = new();

    /// <summary>
    /// Hides System.IO.Path within this class, which is why that one is written out in full.
    /// </summary>
    string Path => System.IO.Path.Combine(folder, "world.db");

    public void Dispose()
    {
        log.Dispose();
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// The world.json further down refers to this class by name, so renaming it breaks that test.
    /// </summary>
    sealed class Diary
    {
        public int Day;
        public string Text = "";
    }

    /// <summary>Everybody writes about a day; one of them a lot.</summary>
    void Write(int day)
    {
        using var store = new Store(Path);
        for (var i = 0; i < Players; i++)
        {
            // Player 30 repeats the text 5000 times, about 35,000 characters, so that one entry
            // spreads over many pages.
            var diary = store.Part<Diary>($"player {i}");
            (diary.Day, diary.Text) = (day, string.Concat(Enumerable.Repeat($"{day} 第{i}人 ", i == 30 ? 5000 : 60)));
            store.Keep();
        }
    }

    int[] Read()
    {
        using var store = new Store(Path);
        return [.. Enumerable.Range(0, Players).Select(i => store.Part<Diary>($"player {i}").Day)];
    }

    /// <summary>Of the first two pages everything hangs; then all is as it was at the last start.</summary>
    [Fact]
    public void ADamagedByteCostsOnlyWhatItHits()
    {
        const int Page = 4096;
        Write(1);
        Write(2);
        var (whole, copy) = (File.ReadAllBytes(Path), File.ReadAllBytes(Path + ".copy"));
        var random = new Random(1);
        // Visits pages 0 to 4 one by one and then each fifth: 9, 14 and so on.
        for (var page = 0; page < whole.Length / Page; page += page < 4 ? 1 : 5)
            foreach (var place in (int[])[0, 8, random.Next(Page), 4000])
            {
                // Also removes what the previous round set aside, so that a ".damaged" file can
                // only come from this one.
                foreach (var file in Directory.GetFiles(folder))
                    File.Delete(file);
                byte[] damaged = [.. whole];
                // Exclusive or with a value other than zero changes the byte whatever it was; 0x00
                // becomes 0x55.
                damaged[(page * Page) + place] ^= 0x55;
                File.WriteAllBytes(Path, damaged);
                File.WriteAllBytes(Path + ".copy", copy);
                var days = Read();
                Assert.DoesNotContain(0, days);
                // Behind the first two pages one byte may throw back at most 8 of the 60 players
                // to day 1.
                Assert.InRange(days.Count(static day => day == 1), 0, page < 2 ? Players : 8);
                if (days.Contains(1))
                    Assert.Equal(damaged, File.ReadAllBytes(Path + ".damaged"));
                // The second opening must find a mended file and give the same result.
                Assert.Equal(days, Read());
            }
    }

    /// <summary>It costs what lay there and no more; a missing file is as it was at the last start, also from then on.</summary>
    [Theory]
    [InlineData(2500, 2)]
    [InlineData(3 * 4096, 2)]
    [InlineData(int.MaxValue, 1)]
    public void AFileWithoutItsEndIsMended(int missing, int mostlyFrom)
    {
        Write(1);
        Write(2);
        var whole = File.ReadAllBytes(Path);
        File.Delete(Path);
        // With int.MaxValue nothing is written back, so the file is missing altogether and only
        // the copy is left.
        if (missing < whole.Length)
            File.WriteAllBytes(Path, whole[..^missing]);
        var days = Read();
        // At least 48 of the 60 players must have the expected day.
        Assert.InRange(days.Count(day => day == mostlyFrom), Players - 12, Players);
        Assert.DoesNotContain(0, days);
        Assert.Equal(days, Read());
    }

    /// <summary>Worlds were one text once.</summary>
    [Fact]
    public void AnEarlierWorldIsTakenOverAndSetAsideForItsOwnerOnly()
    {
        File.WriteAllText(System.IO.Path.Combine(folder, "world.json"), """{ "player 7": { "WorldFileTests.Diary": { "Day": 5, "Text": "旧" }, "Friendship.State": { "Friends": [3] } }, "player 8": null }""");
        // The first round takes over the old text, the second reads the new file alone. Player 8
        // has no data and does not become an owner.
        for (var i = 0; i < 2; i++)
            using (var store = new Store(Path))
            {
                Assert.Equal(["player 7"], store.Owners);
                Assert.Equal(5, store.Part<Diary>("player 7").Day);
                Assert.Equal([3], store.Part<Friends.State>("player 7").Friends);
                Assert.Contains("\"Text\": \"旧\"", store.Describe("player 7"), StringComparison.Ordinal);
            }

        Assert.Equal(["world.db", "world.db.copy", "world.json.old"], Directory.GetFiles(folder).Select(System.IO.Path.GetFileName).Order(StringComparer.Ordinal));
        if (!OperatingSystem.IsWindows())
            foreach (var file in Directory.GetFiles(folder))
                Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
    }
}
