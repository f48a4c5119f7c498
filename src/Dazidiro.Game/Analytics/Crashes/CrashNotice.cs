using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Analytics;

public interface ICrashNotes
{
    /// <summary>Where in the profile the record about the last game lies, if that broke; only once.</summary>
    string? TakeNewRecord();
}

/// <summary>Tells the player in one line that the last game broke, as soon as he sees his junkyard.</summary>
public sealed class CrashNotice(ICrashNotes notes, ILoadingScreenModel loadingScreen, IFeedbackBannerModel banner, IDisposer disposer) : IInitializable
{
    public void Initialize() => Tell(disposer.CreateCancellationTokenSource().Token).Forget();

    /// <summary>Another savegame may take this one's place before anything is to be seen; then its junkyard tells him.</summary>
    async Task Tell(CancellationToken token)
    {
        await Wait.Until(() => !loadingScreen.IsOffloading, token);
        if (notes.TakeNewRecord() is { } name) banner.ShowBanner(LocalizationService.Localize("Feedback.CrashNote", name));
    }
}
