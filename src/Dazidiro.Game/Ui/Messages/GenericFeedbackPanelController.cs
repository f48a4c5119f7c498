/*
 * Queues each message that the service emits and opens the panel once for each, with the head of
 * the queue as the one on show.
 */
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>Shows a message at once, over everything. What comes meanwhile waits for its turn.</summary>
public sealed class GenericFeedbackPanelController : PanelController<GenericFeedbackPanelView>
{
    readonly Queue<GenericFeedbackPanelDto> messages = [];

    public GenericFeedbackPanelController(
        IViewFactory<GenericFeedbackPanelView> views, IPanelControllerDependenciesProvider dependencies, IGenericFeedbackPanelService service)
        : base(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false) => service.OnOpenPanel.Subscribe(Add).AddTo(Disposer);

    protected override void InitializeView() { }
    protected override void OnOpen() => View.Message = messages.Peek();
    /// <summary>
    /// A message stays queued while it is shown, so one that arrives meanwhile makes the count 2
    /// and waits. It leaves before its callback runs, so that a message shown by the callback is
    /// not counted behind it.
    /// </summary>
    protected override void OnClose() => messages.Dequeue().Callback?.Invoke();

    void Add(GenericFeedbackPanelDto message)
    {
        messages.Enqueue(message);
        if (messages.Count == 1) Open();
        else Enqueue();
    }
}
