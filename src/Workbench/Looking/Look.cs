/*
 * Draws the samples that match the options and writes them as one PNG. Run silences the console,
 * collects the samples and has Picture or Strip draw each of them, both on a fresh client from
 * Open. A single result is written as it is, several go onto a contact sheet. A sample that throws
 * sets isBroken in Open but is still drawn, and Run turns the flag into the exit code after the
 * file has been written.
 */
using SkiaSharp;
using Sixfold.ContentBuilder;

namespace Sixfold.Workbench.Looking;

/// <summary>Draws views into pictures without a window.</summary>
sealed class Look(LookOptions options)
{
    const float settled = 1.5f;
    const int stripPictures = 8;
    const int picturesASecond = 10;

    bool isBroken;

    /// <summary>0 when there was something to draw and every sample ran to its end. Of the client's log only what went wrong is shown, each line once.</summary>
    public int Run()
    {
        // The real output has to be kept before the console is redirected below, as the log
        // handler and the messages of this method write through it.
        var (output, problems) = (Console.Out, new HashSet<string>());
        Log.Written += (level, line) =>
        {
            if (level != LogLevel.Info && problems.Add(line))
                output.WriteLine(line);
        };
        Console.SetOut(TextWriter.Null);
        Console.SetError(TextWriter.Null);
        var build = ClientHost.Content;
        foreach (var problem in build.Problems)
            output.WriteLine(problem);
        // "Modules/Arena/ArenaModule.tmpl" becomes "Arena/ArenaModule", which is what the pattern
        // is matched against and what samples are registered under. The form is compared after
        // that, because one template can have several samples.
        var samples = build.Assets.Where(static asset => asset.Path.StartsWith("Modules/", StringComparison.Ordinal) && asset.Path.EndsWith(".tmpl", StringComparison.Ordinal))
            .Select(static asset => asset.Path["Modules/".Length..^".tmpl".Length]).Where(options.Matches).Order(StringComparer.Ordinal)
            .SelectMany(Sample.Of).Where(sample => options.Form is null || sample.Form == options.Form).ToList();
        if (samples.Count == 0)
        {
            output.WriteLine($"No template matches {options.Pattern}{(options.Form is null ? "" : $" with a form {options.Form}")}.");
            return 1;
        }

        var pictures = samples.ConvertAll(sample => (sample.Title, Image: options.IsStrip ? Strip(sample) : Picture(sample)));
        // A lone picture is itself the result and is disposed with it. Otherwise the sheet
        // disposes the pictures, and only their titles may be used below.
        using var result = pictures is [var only] ? only.Image : ContactSheet.Draw(pictures, CellWidth(options.IsSheet ? 200 : 480));
        using var file = result.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(options.Output, file.ToArray());
        output.WriteLine($"{options.Output}: {result.Width} × {result.Height}, {string.Join(", ", pictures.Take(5).Select(static picture => picture.Title))}");
        return isBroken ? 1 : 0;
    }

    SKImage Picture(Sample sample)
    {
        using var host = Open(sample);
        host.Run(settled);
        return Take(host);
    }

    /// <summary>Its first second in eight pictures, the first of them right after it has started.</summary>
    SKImage Strip(Sample sample)
    {
        using var host = Open(sample);
        var pictures = new List<(string, SKImage)>();
        // With a length, the view first runs unseen up to the start and is then taken ten times a
        // second, ten to a line: 1.5 seconds make 15 pictures on two lines.
        if (options.Length > 0)
        {
            host.Run(options.From);
            for (var i = 0; i < options.Length * picturesASecond; i++)
            {
                host.Run(1f / picturesASecond);
                pictures.Add(($"{options.From + i / (float)picturesASecond:0.0} s", Snapshot.TakeImage(host.Stage, options.Scale)));
            }

            return ContactSheet.Draw(pictures, CellWidth(240), picturesASecond);
        }

        for (var i = 0; i < stripPictures; i++)
        {
            // The first picture comes after a single tick, the other seven follow in steps of 1/7
            // second, so the last one stands at about one second.
            host.Run(i == 0 ? Stage.TickLength : 1f / (stripPictures - 1));
            pictures.Add(($"{i / (stripPictures - 1f):0.00} s", Snapshot.TakeImage(host.Stage, options.Scale)));
        }

        return ContactSheet.Draw(pictures, CellWidth(240), stripPictures);
    }

    /// <summary>
    /// Cells grow with the scale, as the pictures in them do; otherwise the sheet would shrink away
    /// what a larger scale adds.
    /// </summary>
    int CellWidth(int usual) => (int)(usual * options.Scale);

    ClientHost Open(Sample sample)
    {
        // The order matters: the placeholders wrap the asset source that is set at that moment, so
        // they come after the client is made and before the sample loads its view. Callers own the
        // returned client and dispose it.
        var host = new ClientHost(new HostOptions { IsTolerant = true, Player = options.Player ?? "middle" });
        Placeholders.Use();
        if (options.Player is not null)
            host.Enter();
        Backdrop.Put(host);
        // One failing sample must not cost the others their place on the sheet, so the client is
        // returned however far the sample came.
        try
        {
            sample.Show(host);
        }
        catch (Exception exception)
        {
            // The picture shows how far it came.
            isBroken = true;
            Log.Error($"{sample.Title} broke off: {exception.Message}");
        }

        return host;
    }

    /// <summary>Small views, such as cells, are cut out and enlarged.</summary>
    SKImage Take(ClientHost host)
    {
        var area = Widget.Measure(host.Root, host.Root);
        // Small is what takes less than 80% of the screen's width and less than half its height. A
        // view without any measured width counts as not small and is shown on the whole screen.
        var isSmall = area.Size.X > 0 && area.Size.X < Screen.Width * 0.8f && area.Size.Y < Screen.Height * 0.5f;
        if (!isSmall)
            return Snapshot.TakeImage(host.Stage, options.Scale);
        const float margin = 20;
        var scale = options.Scale * 2;
        // Taken at twice the scale, so that the cut-out has real detail instead of stretched
        // pixels.
        using var whole = Snapshot.TakeImage(host.Stage, scale);
        // Views are measured from the screen's centre with y going up, pictures from the upper
        // left corner with y going down. On a screen 640 wide, a left edge at -100 becomes 220,
        // and 200 with the margin.
        var corner = new Vector2(area.Low.X + Screen.Width / 2f, Screen.Height / 2f - area.High.Y) - new Vector2(margin);
        var cut = SKRectI.Create((int)(corner.X * scale), (int)(corner.Y * scale), (int)((area.Size.X + margin * 2) * scale), (int)((area.Size.Y + margin * 2) * scale));
        // Near the screen's edge the margin reaches beyond the picture and is trimmed here. If
        // nothing remains, the whole screen is taken instead.
        cut.Intersect(SKRectI.Create(whole.Width, whole.Height));
        return cut.IsEmpty ? Snapshot.TakeImage(host.Stage, options.Scale) : whole.Subset(cut).ToRasterImage(true);
    }
}
