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
public sealed class CrashNotice(ICrashNotes notes, ILoadingScreenModel loadingScreen, IFeedbackBannerModel banner) : IInitializable
{
    public void Initialize() => Tell().Forget();

    async Task Tell()
    {
        await Wait.Until(() => !loadingScreen.IsOffloading);
        if (notes.TakeNewRecord() is { } name) banner.ShowBanner(LocalizationService.Localize("Feedback.CrashNote", name));
    }
}
