using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Everything under assets/, by key: the path there without the ending. Any thread may load.</summary>
public partial class Assets
{
    private readonly ConcurrentDictionary<(Type Class, string Key), Lazy<object?>> loaded = new();
    private readonly ConcurrentDictionary<(Type, string), bool> missed = new();
    private readonly ConcurrentDictionary<Type, Reader> readers = new();
    private readonly AssetFolder? folder;
    private readonly TemplateLibrary templates;

    /// <param name="folder">Null for the program's own.</param>
    public Assets(AssetFolder? folder = null)
    {
        this.folder = folder;
        templates = new TemplateLibrary(this);
        RegisterReaders();
    }

    /// <summary>The keys of all templates below a folder or in a table, rows included.</summary>
    public IEnumerable<string> Templates(string folder = "") => templates.Keys(folder);

    public AssetFolder Folder => folder ?? AssetFolder.Standard;

    /// <summary>Says how files with these endings become assets of that class. A reader throws when a file can't be used at all.</summary>
    public void Register<T>(Func<AssetFile, T?> read, params string[] endings) where T : class =>
        readers[typeof(T)] = new Reader(key =>
        {
            if (Folder.Open(this, key, endings) is not { } file) return null;
            try
            {
                return read(file);
            }
            catch (Exception fault) // a damaged file must not end the game
            {
                Log.Error(fault.Message.StartsWith(file.Place, StringComparison.Ordinal) ? fault.Message : $"{file.Place}: {fault.Message}");
                return null;
            }
        }, key => Folder.Find(key, endings) is not null);

    /// <summary>Says who has the assets of that class that are no files of their own: pictures on a sheet, rows of a table.</summary>
    public void Register<T>(Func<string, T?> find, Func<string, bool> has) where T : class => readers[typeof(T)] = new Reader(find, has);

    /// <summary>
    /// The asset of that key and class: a template (<see cref="SceneObject"/>, to be copied), <see cref="Sprite"/>,
    /// text (<see cref="string"/>) and whatever else has a reader. Missing ones are null, with one line in the log.
    /// </summary>
    public virtual T? Load<T>(string key) where T : class => (T?)Remember(typeof(T), key, quiet: false);

    /// <summary>What is asked for in the background is there at once, so that every run takes the same steps.</summary>
    public bool AtOnce { get; init; }

    /// <summary>Loads on another thread.</summary>
    public AssetRequest<T> LoadInBackground<T>(string key) where T : class =>
        new(AtOnce ? Task.FromResult(Load<T>(key))
            : loaded.TryGetValue((typeof(T), key), out var known) && known.IsValueCreated ? Task.FromResult((T?)known.Value)
            : Task.Run(() => Load<T>(key)));

    /// <summary>Whether there is something of that key, without loading it.</summary>
    public virtual bool Has(string key) => Folder.Has(key) || readers.Values.Any(reader => reader.Has(key));

    /// <summary>Whether there is something of that key and class, without loading it.</summary>
    public virtual bool Has<T>(string key) where T : class => Has(typeof(T), key);

    /// <summary>Frees what was only needed to make the assets that are loaded.</summary>
    public void Tidy() => templates.ForgetFiles();

    /// <summary>Forgets whatever nobody else refers to. Takes some milliseconds, so do it while no one plays.</summary>
    public void Unload()
    {
        var remembered = ForgetAll();
        GC.Collect();
        foreach (var (key, reference) in remembered)
            if (reference.Target is { } living) loaded.TryAdd(key, new Lazy<object?>(living));
    }

    // A method of its own, so that no variable still holds an asset during the collection.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private List<((Type, string), WeakReference)> ForgetAll()
    {
        var remembered = new List<((Type, string), WeakReference)>();
        foreach (var (key, asset) in loaded)
            if (asset.IsValueCreated && loaded.TryRemove(key, out _)) remembered.Add((key, new WeakReference(asset.Value)));
        return remembered;
    }

    internal bool Has(Type type, string key) => readers.TryGetValue(type, out var reader) && reader.Has(key);

    internal bool Reads(Type type) => readers.ContainsKey(type);

    /// <summary>For those who say themselves what is missing, and where.</summary>
    internal object? LoadQuietly(Type type, string key) => Remember(type, key, quiet: true);

    private object? Remember(Type type, string key, bool quiet)
    {
        var asset = loaded.GetOrAdd((type, key), static (wanted, assets) => new Lazy<object?>(() => assets.Read(wanted.Class, wanted.Key)), this).Value;
        if (asset is null && !quiet && !Has(type, key) && missed.TryAdd((type, key), true)) Log.Warning($"There is no {(type == typeof(SceneObject) ? "template" : type.Name)} '{key}'.");
        return asset;
    }

    private object? Read(Type type, string key)
    {
        if (!readers.TryGetValue(type, out var reader)) throw new InvalidOperationException($"Nothing reads assets of class {type.Name}.");
        // Some keys come from other players' records.
        return key.Contains("..") || Path.IsPathRooted(key) || key.Contains('\\') ? null : reader.Read(key);
    }

    private sealed record Reader(Func<string, object?> Read, Func<string, bool> Has);
}
