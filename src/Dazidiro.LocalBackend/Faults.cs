using System.Net;

namespace Dazidiro.LocalBackend;

/// <summary>What may go wrong between a game and its service.</summary>
public abstract record Fault
{
    /// <summary>The network is gone: nothing is sent.</summary>
    public static readonly Fault Offline = new Unreachable();

    /// <summary>Never answered; the caller has to give up by himself.</summary>
    public static readonly Fault TimeOut = new Slow(Timeout.InfiniteTimeSpan);

    /// <summary>An error status in place of the answer. The request has no effect.</summary>
    public static Fault Status(HttpStatusCode code) => new Refused(code);

    /// <summary>The request has its effect, and a body that nobody can read comes back.</summary>
    public static Fault Body(string text) => Garble(answer => answer.Content = new StringContent(text));

    /// <summary>The request has its effect, and something happens to the answer on its way.</summary>
    public static Fault Garble(Action<HttpResponseMessage> change) => new Garbled(change);

    /// <summary>The request has its effect at once, and the answer takes its time.</summary>
    public static Fault Delay(TimeSpan time) => new Slow(time);

    internal sealed record Unreachable : Fault;
    internal sealed record Refused(HttpStatusCode Code) : Fault;
    internal sealed record Garbled(Action<HttpResponseMessage> Change) : Fault;
    internal sealed record Slow(TimeSpan Time) : Fault;
}

/// <summary>The script of faults that tests turn: what shall happen to the next requests, and what to all others.</summary>
public sealed class Faults
{
    readonly Lock guard = new();
    readonly Queue<Fault?> next = new();
    Fault? always;
    Func<HttpRequestMessage, bool> concerns = _ => true;

    /// <summary>One after the other for the next requests; null lets one through.</summary>
    public void Next(params ReadOnlySpan<Fault?> faults)
    {
        lock (guard)
            foreach (var fault in faults) next.Enqueue(fault);
    }

    /// <summary>For all requests, or those of one kind, until it is called again; null ends it.</summary>
    public void Always(Fault? fault, Func<HttpRequestMessage, bool>? requests = null)
    {
        lock (guard)
        {
            always = fault;
            concerns = requests ?? (_ => true);
        }
    }

    internal Fault? For(HttpRequestMessage request)
    {
        lock (guard)
        {
            if (next.TryDequeue(out var fault)) return fault;
            return always is not null && concerns(request) ? always : null;
        }
    }
}
