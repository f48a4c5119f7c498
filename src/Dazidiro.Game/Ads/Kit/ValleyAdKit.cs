using Dazidiro.Engine.Interface;

namespace Dazidiro.Ads;

/// <summary>The valley's own cinema: films lie in the game's folder, and nobody outside learns who watches them.</summary>
public sealed class ValleyAdKit : IAdKit
{
    const int RememberedCalls = 200;

    readonly List<string> calls = [];
    readonly RivuletDispatcher dispatcher;
    readonly ILogger logger;

    public ValleyAdKit(UiTree tree, FilmSound sound, IRandomGeneratorFactory draws, RivuletDispatcher dispatcher, ILogger logger)
    {
        (this.dispatcher, this.logger) = (dispatcher, logger);
        var films = new FilmReel(Commercial.ReadAll(), draws);
        Rewarded = new ValleyAdFormat("rewarded", films, tree, sound, Faults, Note);
        Interstitial = new ValleyAdFormat("interstitial", films, tree, sound, Faults, Note);
    }

    public event Action? Initialized;

    public bool IsInitialized { get; private set; }

    /// <summary>The latest that it was asked to do, to be read by people.</summary>
    public IReadOnlyList<string> Calls => calls;
    public IRewardedAdFormat Rewarded { get; }
    public IAdFormat Interstitial { get; }

    /// <summary>What shall go wrong next.</summary>
    public AdFaults Faults { get; } = new();

    public void SetAppKey(string key) => Note("application key " + (key.Length > 0 ? "set" : "empty"));
    public void SetDoNotSell(bool value) => Note($"do not sell: {value}");
    public void SetHasUserConsent(bool value) => Note($"user consent: {value}");
    public void SetUserId(string id) => Note(id.Length > 0 ? "user id set" : "no user id");
    public void SetSegments(IReadOnlyList<AdSegment> segments) => Note($"segments: {string.Join(", ", segments.Select(segment => segment.Key))}");

    public void Initialize()
    {
        Note("initialise");
        if (IsInitialized) return;
        dispatcher.Post(() =>
        {
            if (IsInitialized) return;
            IsInitialized = true;
            Initialized?.Invoke();
        });
    }

    public void ShowDebugger() => logger.Log(LogLevel.Information, "The cinema was asked: " + string.Join("; ", calls));

    void Note(string call)
    {
        if (calls.Count == RememberedCalls) calls.RemoveAt(0);
        calls.Add(call);
    }
}

/// <summary>Each makes one commercial go wrong and is off again after that.</summary>
public sealed class AdFaults
{
    public bool NextLoadFails { get; set; }
    public bool NextDisplayFails { get; set; }

    /// <summary>As if the player closed it at once.</summary>
    public bool NextIsClosedEarly { get; set; }
}

/// <summary>One film after the other in any order, and none twice before all have been shown.</summary>
sealed class FilmReel(IReadOnlyList<Commercial> films, IRandomGeneratorFactory draws)
{
    readonly List<Commercial> shown = []; // since all have been

    public Commercial Next()
    {
        var waiting = draws.CreateGenerator<Commercial>();
        foreach (var film in films) waiting.AddOutcome(film, weight: 1);
        if (shown.Count < films.Count) waiting.RemoveOutcomes(shown);
        else
        {
            if (films.Count > 1) waiting.RemoveOutcome(shown[^1]); // nobody wants to see it twice in a row
            shown.Clear();
        }
        shown.Add(waiting.GetRandom());
        return shown[^1];
    }
}
