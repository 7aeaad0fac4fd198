/*
 * Lists one sound for each name a score bears, with files taken in ordinal order; nothing is
 * played or encoded until the content of a listed file is asked for.
 */
namespace Sixfold.Art.Sound;

/// <summary>Plays every score of content/sounds.</summary>
public sealed class SoundMaker : IMaker
{
    public IEnumerable<MadeFile> List(string contentFolder)
    {
        var folder = Path.Combine(contentFolder, "sounds");
        foreach (var file in Directory.GetFiles(folder, "*.score").Order(StringComparer.Ordinal))
            foreach (var score in new ScoreReader(Path.GetFileName(file), File.ReadAllText(file)).Read())
            {
                // Lazy lets the names of one score share a single rendering.
                var sound = new Lazy<byte[]>(() => VorbisFile.Write(Stage.Play(score), score.Loops ? 0.4f : 0.5f, score.Loops));
                foreach (var name in score.Names)
                    yield return new MadeFile($"Audio/{name}.mp3", score.Source, () => sound.Value);
            }
    }
}
