using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>What the panel says in one status, and what the player can do about it.</summary>
public abstract class AbstractCloudSaveStatusController(ICloudSaveStatusDependenciesProvider dependencies)
{
    /// <summary>So long nobody can press what he has not read.</summary>
    const double ReadingSeconds = 3.5;

    const float PictureSize = 250;

    public abstract CloudSavePanelStatus Status { get; }

    protected ICloudSavePanelStatusSelectionModel SelectionModel => dependencies.SelectionModel;
    protected ICloudSavePanelMediatorModel MediatorModel => dependencies.MediatorModel;
    protected ICloudSaveStatusLocalizationProvider Texts => dependencies.LocalizationProvider;

    /// <summary>Made anew each time that it is shown.</summary>
    public abstract UiNode CreateView();

    protected static PictureCard Card(string title, string text, params UiNode[] buttons) => new(PictureSize, title, text, buttons);

    /// <summary>A second thought before something happens.</summary>
    protected PictureCard Ask(string text, UiInteractionGoBackReason goBackReason, Action goBack, UiInteractionConfirmReason confirmReason, Action confirm) =>
        Card(Texts.AreYouSure, text, GoBack(goBackReason, goBack), AfterReading(Confirm(ButtonStyle.Green, confirmReason, confirm), Texts.ConfirmWithSeconds));

    protected PushButton GoBack(UiInteractionGoBackReason reason, Action goBack) => Button(CloudSaveElementType.GoBackButton, Texts.GoBack, ButtonStyle.Gray,
        () => dependencies.AnalyticsModel.PublishGoBackButtonEvent(reason), goBack);

    protected PushButton Confirm(ButtonStyle style, UiInteractionConfirmReason reason, Action confirm) =>
        Button(CloudSaveElementType.ConfirmButton, Texts.Confirm, style, () => dependencies.AnalyticsModel.PublishConfirmButtonEvent(reason), confirm);

    protected PushButton Button(CloudSaveElementType element, string text, ButtonStyle style, Action click) =>
        Button(element, text, style, () => dependencies.AnalyticsModel.PublishEvent(element), click);

    /// <summary>Gray, and counting, until the time is up.</summary>
    /// <param name="text">For the seconds that are left.</param>
    protected PushButton AfterReading(PushButton button, Func<double, string> text)
    {
        var timer = dependencies.TimerFactory.Create(TimeBaseType.UnscaledTime, button.Lifetime);
        timer.StartFromNow(ReadingSeconds);
        timer.IsRunning.Subscribe(isRunning => button.Interactable = !isRunning).AddTo(button.Lifetime);
        timer.SecondsLeft.Select(Math.Ceiling).DistinctUntilChanged().Subscribe(seconds => button.Text = text(seconds)).AddTo(button.Lifetime);
        return button;
    }

    /// <summary>The card stays until the panel has gone, which then resets the status.</summary>
    protected void ResetStatusAndClose() => dependencies.ClosePanelService.ClosePanel<CloudSaveMasterPanelView>();

    static PushButton Button(CloudSaveElementType element, string text, ButtonStyle style, Action publish, Action click)
    {
        var button = new PushButton(text, style) { Name = element.ToString() };
        button.OnClickAsObservable().Subscribe(() =>
        {
            publish();
            click();
        }).AddTo(button.Lifetime);
        return button;
    }
}
