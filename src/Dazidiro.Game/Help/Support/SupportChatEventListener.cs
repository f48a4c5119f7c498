/*
 * Turns the events that the support reports by name into one stream of unread message counts. The
 * wrapper calls OnEventOccurred, which takes the count out of the event's data and hands it to
 * SetUnreadMessagesCount, and that passes it on to the subscribers. No count is remembered:
 * whoever subscribes late hears only the next one.
 */
using System.Reactive.Subjects;

namespace Dazidiro.Help;

/// <summary>Hears from the support whether an answer has come.</summary>
public sealed class SupportChatEventListener(ISupportChatWrapperLogger logger, IDisposer disposer)
    : ISupportChatEventsListener, IUnreadMessagesCountEventProvider, IDebugUnreadMessagesCountEventModifier
{
    public const string ReceivedUnreadMessageCount = "receivedUnreadMessageCount", WidgetToggle = "widgetToggle";

    readonly Subject<UnreadMessagesCountEventData> onReceivedUnreadMessagesCount = new Subject<UnreadMessagesCountEventData>().AddTo(disposer);

    public IObservable<UnreadMessagesCountEventData> OnReceivedUnreadMessagesCount => onReceivedUnreadMessagesCount;

    public void OnEventOccurred(string eventName, IReadOnlyDictionary<string, object> data)
    {
        switch (eventName)
        {
            // The count must be a boxed long. An int of 3 does not match this pattern and ends in
            // the error of the next case.
            case ReceivedUnreadMessageCount when data.GetValueOrDefault("count") is long count:
                SetUnreadMessagesCount(count, fromServer: true);
                break;
            case ReceivedUnreadMessageCount:
                logger.Error($"{eventName} came without a count");
                break;
            case WidgetToggle:
                // Once the widget is visible, a count of 0 goes out, marked as not coming from the
                // server. Hiding it, or data without a bool, sends nothing.
                if (data.GetValueOrDefault("visible") is true) SetUnreadMessagesCount(0, fromServer: false);
                break;
            default:
                logger.Warning("Nobody waits for {0}", eventName);
                break;
        }
    }

    public void OnUserAuthenticationFailure(string reason) => logger.Critical($"Failed to authenticate user for SupportChat due to {reason}");

    public void SetUnreadMessagesCount(long count, bool fromServer) => onReceivedUnreadMessagesCount.OnNext(new(count, fromServer));
}
