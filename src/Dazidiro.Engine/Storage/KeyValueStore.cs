/*
 * Keeps small settings in a dictionary in memory and mirrors them to preferences.json. The
 * constructor loads the file once, and from then on reads are answered from memory. A real change
 * sets a flag and schedules Save, so that a burst of changes costs one write. Save also runs when
 * the frame loop reports a pause and on Dispose.
 */
using System.Reactive.Concurrency;
using System.Reactive.Disposables;
using System.Text;
using Dazidiro.Engine.Time;
using Newtonsoft.Json;

namespace Dazidiro.Engine.Storage;

/// <summary>One JSON object in the profile folder. A file that cannot be read is set aside, and the game starts with defaults.</summary>
public sealed class KeyValueStore : IKeyValueStore, IDisposable
{
    /// <summary>
    /// Without this, Json.NET would turn a text that looks like a date into a DateTime, which Load
    /// refuses.
    /// </summary>
    static readonly JsonSerializerSettings Json = new() { DateParseHandling = DateParseHandling.None, Formatting = Formatting.Indented };

    readonly string path;
    readonly ILogger logger;
    readonly IDisposable pauses;
    readonly SortedDictionary<string, object> values = new(StringComparer.Ordinal);
    readonly SerialDisposable next = new();
    bool changed;

    public KeyValueStore(ProfileFolder folder, FrameLoop loop, ILogger logger)
    {
        this.logger = logger;
        path = folder.File("preferences.json");
        Load();
        pauses = loop.Pauses.Subscribe(_ => Save());
    }

    public int GetInt(string key, int absent) => Get(key, absent);
    public float GetFloat(string key, float absent) => Get(key, absent);
    public string GetString(string key, string absent) => Get(key, absent);
    public void SetInt(string key, int value) => Set(key, value);
    public void SetFloat(string key, float value) => Set(key, value);
    public void SetString(string key, string value) => Set(key, value);
    public bool Has(string key) => values.ContainsKey(key);

    public void Delete(string key)
    {
        if (values.Remove(key)) Changed();
    }

    public void DeleteAll()
    {
        values.Clear();
        Changed();
    }

    public void Save()
    {
        if (!changed) return;
        changed = false;
        try
        {
            SafeFile.Write(path, Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(values, Json)));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            logger.Error("The preferences could not be saved", e);
            changed = true;
            SaveIn(TimeSpan.FromSeconds(10));
        }
    }

    public void Dispose()
    {
        Save();
        // Comes after Save, as a save that fails sets a retry, which this cancels.
        next.Dispose();
        pauses.Dispose();
    }

    /// <summary>
    /// The kind must match exactly: a stored int 3 read as a float gives the default.
    /// </summary>
    T Get<T>(string key, T absent) => values.TryGetValue(key, out var value) && value is T found ? found : absent;

    void Set(string key, object value)
    {
        ArgumentNullException.ThrowIfNull(value);
        if (values.TryGetValue(key, out var old) && value.Equals(old)) return;
        values[key] = value;
        Changed();
    }

    void Changed()
    {
        // Only the first change starts the timer, so steady changes can't put off the write. After
        // a failed save the flag is still set, and new changes wait for the ten-second retry.
        if (changed) return;
        changed = true;
        SaveIn(TimeSpan.FromSeconds(1));
    }

    void SaveIn(TimeSpan time) => next.Disposable = MainThread.UnscaledScheduler.Schedule(time, Save);

    void Load()
    {
        if (!File.Exists(path)) return;
        try
        {
            // Json.NET reads whole numbers as long and others as double, hence the narrowing.
            // 3000000000 doesn't fit an int, so it throws and the file is set aside.
            foreach (var (key, value) in JsonConvert.DeserializeObject<Dictionary<string, object?>>(File.ReadAllText(path), Json)
                ?? throw new JsonException("It is empty"))
                values[key] = value switch
                {
                    long number => checked((int)number),
                    double number => (float)number,
                    string text => text,
                    _ => throw new JsonException($"{key} holds neither a number nor a text"),
                };
        }
        catch (Exception e) when (e is JsonException or OverflowException)
        {
            // Entries read before the bad one go too, so no half-loaded settings remain.
            values.Clear();
            logger.Error("The preferences could not be read; they are kept as {0}", e, SafeFile.SetAside(path));
        }
    }
}
