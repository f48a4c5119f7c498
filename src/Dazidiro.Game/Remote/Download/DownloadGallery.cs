/*
 * Lists the download panels in their different states for the gallery, with fixed sizes and no
 * real download. Ask builds the confirmation, while Process builds the progress panel and lets the
 * given action choose its card.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Remote;

/// <summary>While something is on its way.</summary>
sealed class DownloadGallery : IGallery
{
    const long Size = 12_000_000;
    const float Arrived = 0.62f;

    static readonly string Yard = PictureKeys.Yard(LevelId.Event_WildWest);

    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Download", Ask),
        new("Download.OnItsWay", () => Process(view => view.ShowProgress())),
        new("Download.Stuck", () => Process(view => view.ShowError())),
        new("Download.NoConnection", () => Process(view => view.ShowNoConnection())),
    ];

    static string Header => LocalizationService.Localize("Panel.RemoteContent.Header.Dazidiro");

    static UiNode Ask()
    {
        var view = new RemoteContentDownloadConfirmPanelView();
        view.Show(Yard, Header, LocalizationService.Localize("Panel.RemoteContent.Download.Decription", DownloadBar.SizeOf(Size)));
        return view;
    }

    static UiNode Process(Action<RemoteContentDownloadProcessPanelView> state)
    {
        var view = new RemoteContentDownloadProcessPanelView();
        view.Show(Yard, Header);
        // 0.62 of 12,000,000 bytes is 7,440,000, so the bar reads 7.4 MB / 12 MB.
        view.ProgressBar.Show(Arrived, $"{DownloadBar.SizeOf((long)(Arrived * Size))} / {DownloadBar.SizeOf(Size)}");
        // Comes after the bar is filled, because ShowError copies the bar's value and text.
        state(view);
        return view;
    }
}
