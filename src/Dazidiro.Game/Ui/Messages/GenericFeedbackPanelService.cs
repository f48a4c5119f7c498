using System.Reactive.Subjects;

namespace Dazidiro.Ui;

/// <param name="Title">In its heading.</param>
/// <param name="Message">May be empty.</param>
/// <param name="Icon">Key of a picture.</param>
/// <param name="Callback">When the player has read it.</param>
public sealed record GenericFeedbackPanelDto(string Title, string Message, string? Icon, Action? Callback);

/// <summary>Tells the player something that stays until he has read it. What may pass is an <see cref="IFeedbackBannerModel"/>'s.</summary>
public interface IGenericFeedbackPanelService
{
    IObservable<GenericFeedbackPanelDto> OnOpenPanel { get; }
    void Show(string title, string message, Action? callback);
    void Show(string title, string message, string? icon, Action? callback);
    void ShowIcon(string title, string? icon, Action? callback);
}

public sealed class GenericFeedbackPanelService(IDisposer disposer) : IGenericFeedbackPanelService
{
    readonly Subject<GenericFeedbackPanelDto> onOpenPanel = new Subject<GenericFeedbackPanelDto>().AddTo(disposer);

    public IObservable<GenericFeedbackPanelDto> OnOpenPanel => onOpenPanel;

    public void Show(string title, string message, Action? callback) => Show(title, message, icon: null, callback);
    public void Show(string title, string message, string? icon, Action? callback) => onOpenPanel.OnNext(new(title, message, icon, callback));
    public void ShowIcon(string title, string? icon, Action? callback) => Show(title, "", icon, callback);
}
