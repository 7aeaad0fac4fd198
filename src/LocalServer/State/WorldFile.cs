/*
 * Keeps rows in an SQLite table, each with a checksum, and gets back as many as possible from a
 * damaged file. Write numbers new rows and stores a batch in one transaction; the rows it returns
 * carry the ids that later writes need to replace them. Read walks the ids upwards, one query per
 * row, so that damage in one place doesn't end the reading. IsDamage separates broken content,
 * which Read passes over, from other failures, which it lets through.
 */
using System.Diagnostics.CodeAnalysis;
using Microsoft.Data.Sqlite;

namespace Sixfold.LocalServer;

/// <summary>The rows of the world in a database. When <see cref="Write"/> returns they are on the disk, all of them or none.</summary>
sealed class WorldFile : IDisposable
{
    const int Error = 1;
    const int Corrupt = 11;
    const int NotADatabase = 26;
    const int Unreadable = 266;
    const int LacksItsEnd = 522;

    /// <summary>Rows have numbers without gaps; after so many that can't be found there are none left.</summary>
    const int LongestGap = 1000;

    readonly SqliteConnection connection;
    readonly SqliteCommand write;
    /// <summary>
    /// The highest id given out; -1 until the first Write has asked the file.
    /// </summary>
    long last = -1;

    /// <summary>For its owner only: it holds what players write to each other.</summary>
    /// <param name="isDoubtful">Opens one that has lost pages, too, only to read what is left.</param>
    public WorldFile(string path, bool isDoubtful = false)
    {
        // An empty file counts as a new database. Creating it here gives it the owner's rights
        // before SQLite opens it.
        if (!File.Exists(path))
            AtomicFile.Write(path, [], onlyForOwner: true);
        // Without pooling, Dispose really closes the file instead of leaving it open for reuse.
        connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 1 }.ToString());
        try
        {
            connection.Open();
            // In WAL mode only FULL makes each commit wait for the disk, as Write promises. A
            // doubtful file is not given a table or a journal mode, and writable_schema lets
            // SQLite go on despite a damaged schema.
            Run(isDoubtful ? "PRAGMA writable_schema = ON" : "PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; CREATE TABLE IF NOT EXISTS rows (id INTEGER PRIMARY KEY, owner TEXT, part TEXT, text TEXT, sum INTEGER)");
            // The text is bound as bytes, and the cast stores it as TEXT. A row whose id exists is
            // replaced.
            write = Prepare("INSERT OR REPLACE INTO rows VALUES ($id, $owner, $part, CAST($text AS TEXT), $sum)", "$id", "$owner", "$part", "$text", "$sum");
        }
        catch
        {
            // A constructor that throws leaves its caller nothing to dispose.
            connection.Dispose();
            throw;
        }
    }

    /// <summary>
    /// The last two are extended codes of primary code 10 (10 + 256 and 10 + 512), so other input
    /// and output errors don't pass for damage.
    /// </summary>
    public static bool IsDamage(SqliteException exception) =>
        exception.SqliteErrorCode is Error or Corrupt or NotADatabase || exception.SqliteExtendedErrorCode is Unreadable or LacksItsEnd;

    /// <summary>Gives numbers to new ones.</summary>
    public KeptRow[] Write(IEnumerable<KeptRow> rows)
    {
        try
        {
            // An empty table has no maximum, which gives 0 here and 1 as the first id.
            if (last < 0)
                last = Run("SELECT max(id) FROM rows") as long? ?? 0;
            using var transaction = connection.BeginTransaction();
            write.Transaction = transaction;
            // The spread runs the lazy query now, inside the transaction. When a row fails, Commit
            // is not reached and disposing the transaction rolls all of them back.
            KeptRow[] written = [.. rows.Select(Write)];
            transaction.Commit();
            return written;
        }
        catch (SqliteException exception)
        {
            throw new IOException(exception.Message, exception);
        }
    }

    KeptRow Write(KeptRow row)
    {
        if (row.Id == 0)
            row = row with { Id = ++last };
        object[] values = [row.Id, row.Owner, row.Part, row.Text, Checksum.Of(row)];
        // Filled by position: values must keep the order of the names given to Prepare in the
        // constructor.
        for (var i = 0; i < values.Length; i++)
            write.Parameters[i].Value = values[i];
        write.ExecuteNonQuery();
        return row;
    }

    /// <returns>Whether every row could be read.</returns>
    public bool Read(List<KeptRow> rows)
    {
        var isWhole = IsSound();
        using var next = Prepare("SELECT id, owner, part, text, sum FROM rows WHERE id >= $id ORDER BY id LIMIT 1", "$id");
        // Here known is the last id found. With known = 5 and row 6 unreadable, the query from 6
        // throws, id becomes 7, and row 7 is still found. The loop gives up once id passes known +
        // LongestGap.
        for (long id = 1, known = 0; id <= known + LongestGap; id++)
            try
            {
                next.Parameters[0].Value = id;
                using var reader = next.ExecuteReader();
                if (!reader.Read())
                    break;
                // What is damaged can lead anywhere, also back.
                var isNext = reader.GetInt64(0) is var found && found >= id && found <= known + LongestGap;
                // Also moves the loop: asked from 3 and finding 5, id and known become 5, and the
                // next query starts at 6. This comes before the columns are read, so a row that
                // fails there is passed over as well.
                var row = new KeptRow(isNext ? id = known = found : id, reader.GetString(1), reader.GetString(2), reader.GetFieldValue<byte[]>(3));
                if (isNext && Checksum.Of(row) == reader.GetInt64(4))
                    rows.Add(row);
                else
                    isWhole = false;
            }
            catch (Exception exception) when (exception is InvalidCastException or InvalidOperationException || exception is SqliteException damage && IsDamage(damage))
            {
                isWhole = false;
            }

        return isWhole;
    }

    bool IsSound()
    {
        try
        {
            // Stops at the first problem found; a sound database answers with the single text
            // "ok".
            return Run("PRAGMA quick_check(1)") is "ok";
        }
        catch (SqliteException exception) when (IsDamage(exception))
        {
            return false;
        }
    }

    SqliteCommand Prepare(string text, params string[] parameters)
    {
        // The parameters are created once with empty values, so callers only set values by index
        // before each run.
        var command = Command(text);
        foreach (var name in parameters)
            command.Parameters.AddWithValue(name, DBNull.Value);
        return command;
    }

    object? Run(string text)
    {
        using var command = Command(text);
        return command.ExecuteScalar();
    }

    [SuppressMessage("Security", "CA2100", Justification = "All texts stand in this file.")]
    SqliteCommand Command(string text) => new(text, connection);

    public void Dispose()
    {
        write.Dispose();
        connection.Dispose();
    }
}
