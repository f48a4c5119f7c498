namespace Dazidiro.Frame;

public interface ICrossContextMessageScheduler
{
    /// <summary>Keeps the message for the next scene of that kind, also if one is there now.</summary>
    void Schedule(MessageContext context, ICrossContextMessage message);

    /// <summary>Takes what waits, in the order of scheduling.</summary>
    IReadOnlyList<ICrossContextMessage> PullMessages(MessageContext context);
}

public sealed class CrossContextMessageScheduler : ICrossContextMessageScheduler
{
    readonly Dictionary<MessageContext, List<ICrossContextMessage>> messages = [];

    public void Schedule(MessageContext context, ICrossContextMessage message)
    {
        if (messages.TryGetValue(context, out var waiting)) waiting.Add(message);
        else messages.Add(context, [message]);
    }

    public IReadOnlyList<ICrossContextMessage> PullMessages(MessageContext context) =>
        messages.Remove(context, out var waiting) ? waiting : [];
}
