/*
 * Plays the valley's own films behind the same events that a network's kit would raise. Load
 * waits, draws a film and keeps it in ready; Show takes it out and plays it in a view on the
 * overlay. The two run as tasks that nobody awaits, so callers learn the outcome from events
 * alone. The faults are read along the way and switched off once used.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ads;

/// <summary>Half a second to thread the film, a few seconds to watch it. Whoever stays gets his reward, whoever goes does not.</summary>
sealed class ValleyAdFormat(string kind, FilmReel films, UiTree tree, FilmSound sound, AdFaults faults, Action<string> note) : IRewardedAdFormat
{
    const double LoadSeconds = 0.5, SecondsBeforeVoice = 1.5;

    (string AdUnit, Commercial Film)? ready;
    /// <summary>
    /// Starts out completed, so IsShowing is false before the first Show.
    /// </summary>
    Task showing = Task.CompletedTask;

    public event Action<string, IAdInfo>? Loaded;
    public event Action<string, IAdErrorInfo>? LoadFailed;
    public event Action<string, IAdInfo>? Displayed;
    public event Action<string, IAdErrorInfo, IAdInfo>? DisplayFailed;
    public event Action<string, IAdInfo>? Clicked;
    public event Action<string, IAdInfo>? Hidden;
    public event Action<string, IAdInfo>? RevenuePaid;
    public event Action<string, string, int, IAdInfo>? RewardReceived;

    public bool IsShowing => !showing.IsCompleted;

    /// <summary>
    /// One film is kept for one ad unit; a load for another unit takes its place.
    /// </summary>
    public bool IsReady(string adUnit) => ready?.AdUnit == adUnit;

    public void Load(string adUnit)
    {
        note($"load {kind} {adUnit}");
        Thread(adUnit).Forget();
    }

    public void Show(string adUnit, string placement)
    {
        note($"show {kind} {adUnit} at {placement}");
        showing = Play(adUnit, placement);
        showing.Forget();
    }

    async Task Thread(string adUnit)
    {
        await Wait.UnscaledSeconds(LoadSeconds);
        // A load that fails leaves a film from an earlier load where it is.
        if (faults.NextLoadFails)
        {
            faults.NextLoadFails = false;
            LoadFailed?.Invoke(adUnit, new AdErrorInfo("NoFill", "The film has torn"));
            return;
        }
        ready = (adUnit, films.Next());
        Loaded?.Invoke(adUnit, Describe(adUnit, "", ready.Value.Film));
    }

    async Task Play(string adUnit, string placement)
    {
        var film = IsReady(adUnit) ? ready!.Value.Film : null;
        // Taken out before the first await, so IsReady is false as soon as Show returns and no
        // film is shown twice from one load.
        ready = null;
        // Puts every event at least a frame after Show, also the failure when there is no film.
        await Wait.Frames(1);
        var info = Describe(adUnit, placement, film);
        if (film is null || faults.NextDisplayFails)
        {
            faults.NextDisplayFails = false;
            DisplayFailed?.Invoke(adUnit, new AdErrorInfo("DisplayFailed", film is null ? "There is no film" : "The lamp is out"), info);
            return;
        }
        var view = tree[UiLayer.Overlay].Add(new CommercialView(film));
        view.Clicks.Subscribe(() => Clicked?.Invoke(adUnit, info)).AddTo(view.Lifetime);
        Displayed?.Invoke(adUnit, info);
        sound.Play(FilmSound.Projector);
        if (film.Sound is { } voice) Speak(voice, view).Forget();
        if (faults.NextIsClosedEarly) view.CloseEarly();
        faults.NextIsClosedEarly = false;
        // Waits until the film is over or closed. Reward events come only if the player stayed,
        // and before Hidden; Hidden comes either way, so the interstitial adapter counts a film
        // closed early as Finished too.
        var hasStayed = await view.Play();
        if (hasStayed)
        {
            RevenuePaid?.Invoke(adUnit, info);
            RewardReceived?.Invoke(adUnit, "Reward", 1, info);
        }
        Hidden?.Invoke(adUnit, info);
    }

    /// <summary>When everybody has had a look at the thing.</summary>
    async Task Speak(string voice, CommercialView view)
    {
        await Wait.UnscaledSeconds(SecondsBeforeVoice);
        // The view may have gone during the wait, and the voice must not speak after it.
        if (!view.IsDestroyed) sound.Play(voice);
    }

    AdInfo Describe(string adUnit, string placement, Commercial? film)
    {
        // Later entries win: a film may replace these defaults, so its own revenue of 0.01 beats
        // the 0, but ad unit, placement and creative are set last and cannot be replaced by it.
        var properties = new Dictionary<string, string> { ["networkName"] = "Valley", ["networkPlacement"] = kind, ["revenue"] = "0" };
        foreach (var (name, value) in film?.Properties ?? []) properties[name] = value;
        (properties["adUnitId"], properties["placement"], properties["creativeId"]) = (adUnit, placement, film?.Name ?? "");
        return new(properties);
    }
}
