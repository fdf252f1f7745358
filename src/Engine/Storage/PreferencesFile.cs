using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Texts and whole numbers by name, kept in one file. The table lives in memory; only <see cref="Flush"/> writes.
/// Any thread may call.
/// </summary>
public sealed class PreferencesFile
{
    private static readonly TimeSpan safeEvery = TimeSpan.FromSeconds(10);
    private static readonly JsonWriterOptions format = new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    private readonly string file;
    private readonly string previous;
    private readonly TimeSpan patience;
    private readonly ConcurrentDictionary<string, object> values = new();
    private readonly Lock writing = new();
    private volatile bool changed;
    private long lastSafe;
    private bool safe;
    private Exception? trouble; // since the last write that succeeded
    private bool told;
    private int held;

    /// <param name="file">Null for this user's own.</param>
    /// <param name="patience">
    /// Virus scanners and backups open a file for a moment, and Windows lets nobody read or replace it meanwhile. What lasts longer than this is a fault.
    /// </param>
    /// <exception cref="IOException">There is a file that can't be read now. It may hold all that somebody has played, so nothing can begin without it.</exception>
    public PreferencesFile(string? file = null, TimeSpan? patience = null)
    {
        this.patience = patience ?? TimeSpan.FromSeconds(2);
        file = Path.GetFullPath(file ?? Path.Combine(UserFolders.Data, "preferences.json"));
        this.file = file;
        previous = file + ".previous";
        safe = Read(file);
        if (!safe && Read(previous)) Log.Warning($"The preferences are those of {File.GetLastWriteTime(previous):g}.");
    }

    /// <summary>
    /// The file can't be written, such as on a full disk. Told once; every later save tries again.
    /// </summary>
    public event Action? SavingFails;

    /// <summary>The file has changed: a program that is killed now starts with this.</summary>
    internal event Action? Written;

    public string GetText(string name, string otherwise = "") => values.GetValueOrDefault(name) as string ?? otherwise;

    public int GetInt(string name, int otherwise = 0) => values.GetValueOrDefault(name) as int? ?? otherwise;

    public void Set(string name, string value) => Put(name, value);

    public void Set(string name, int value) => Put(name, value);

    public bool Has(string name) => values.ContainsKey(name);

    public void Delete(string name) => changed |= values.TryRemove(name, out _);

    public void DeleteAll()
    {
        changed |= !values.IsEmpty;
        values.Clear();
    }

    /// <summary>
    /// Until the outermost of these is disposed, <see cref="Flush"/> waits: what changes meanwhile reaches the file in one piece or,
    /// if the program is killed before, not at all.
    /// </summary>
    public IDisposable Hold()
    {
        lock (writing) held++;
        return new Held(this);
    }

    /// <summary>Brings the file up to date. Costs nothing when no value has changed. What can't be written now is tried again soon.</summary>
    public void Flush()
    {
        Exception first;
        lock (writing)
        {
            if (!changed || held > 0) return;
            changed = false;
            try
            {
                Write();
                trouble = null;
                told = false;
                return;
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                changed = true;
                if (trouble is not null) return;
                trouble = first = fault;
            }
        }
        _ = TryAgain(first);
    }

    /// <summary>For when later is too late, as at the end of the program: waits for those who have the file open.</summary>
    public void FlushNow()
    {
        Flush();
        for (long start = Stopwatch.GetTimestamp(); trouble is not null && !told && Stopwatch.GetElapsedTime(start) < patience; Flush()) Thread.Sleep(Pause);
        if (trouble is { } lasting) Tell(lasting);
    }

    private TimeSpan Pause => patience / 20;

    /// <summary>In the game this goes on between two of its steps, when no change is half made.</summary>
    private async Task TryAgain(Exception first)
    {
        for (long start = Stopwatch.GetTimestamp(); !told && Stopwatch.GetElapsedTime(start) < patience;)
        {
            await Task.Delay(Pause);
            Flush();
            if (trouble != first) return;
        }
        Tell(first);
    }

    private void Tell(Exception lasting)
    {
        if (Interlocked.Exchange(ref told, true)) return;
        Log.Error($"Cannot save the preferences: {lasting.Message}");
        SavingFails?.Invoke();
    }

    private void Release()
    {
        lock (writing) held--;
        Flush();
    }

    private void Put(string name, object value)
    {
        if (values.TryGetValue(name, out object? old) && Equals(old, value)) return;
        values[name] = value;
        changed = true;
    }

    /// <summary>
    /// The new file takes the old one's place only when it is complete. Waiting for the disk is slow, so only one write in ten
    /// seconds does; that state is kept aside until there is a newer one of its kind, in case the power fails.
    /// </summary>
    private void Write()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        string unfinished = file + ".new";
        bool toDisk = lastSafe == 0 || Stopwatch.GetElapsedTime(lastSafe) > safeEvery;
        using (var stream = File.Create(unfinished))
        {
            using (var writer = new Utf8JsonWriter(stream, format))
            {
                writer.WriteStartObject();
                foreach (var (name, value) in values)
                    if (value is int number) writer.WriteNumber(name, number);
                    else WriteText(writer, name, (string)value);
                writer.WriteEndObject();
            }
            stream.Flush(toDisk);
        }
        if (toDisk) lastSafe = Stopwatch.GetTimestamp();
        if (safe && File.Exists(file)) File.Replace(unfinished, file, previous);
        else File.Move(unfinished, file, overwrite: true);
        safe = toDisk;
        Written?.Invoke();
    }

    /// <summary>In pieces: the writer keeps six times the room of whatever it is given at once.</summary>
    private static void WriteText(Utf8JsonWriter writer, string name, ReadOnlySpan<char> text)
    {
        const int piece = 4096;
        writer.WritePropertyName(name);
        for (; text.Length > piece; text = text[piece..]) writer.WriteStringValueSegment(text[..piece], isFinalSegment: false);
        writer.WriteStringValueSegment(text, isFinalSegment: true);
    }

    private bool Read(string path)
    {
        for (long start = Stopwatch.GetTimestamp(); ; Thread.Sleep(Pause))
        {
            try
            {
                return File.Exists(path) && Load(path);
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                if (Stopwatch.GetElapsedTime(start) >= patience) throw new IOException(fault.Message, fault);
            }
        }
    }

    private bool Load(string path)
    {
        try
        {
            // Editors like to put a mark before the text.
            var bytes = File.ReadAllBytes(path).AsMemory();
            using var document = JsonDocument.Parse(bytes.Span.StartsWith(Encoding.UTF8.Preamble) ? bytes[Encoding.UTF8.Preamble.Length..] : bytes);
            foreach (var entry in document.RootElement.EnumerateObject())
                values[entry.Name] = entry.Value.ValueKind == JsonValueKind.Number ? entry.Value.GetInt32() : entry.Value.GetString()!;
            return true;
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException or FormatException)
        {
            values.Clear();
            File.Move(path, path + ".damaged", overwrite: true);
            Log.Warning($"{path} is damaged and was set aside: {fault.Message}");
            return false;
        }
    }

    private sealed class Held(PreferencesFile file) : IDisposable
    {
        private PreferencesFile? file = file;

        public void Dispose() => Interlocked.Exchange(ref file, null)?.Release();
    }
}
