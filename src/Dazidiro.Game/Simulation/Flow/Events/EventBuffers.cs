using System.Reactive.Subjects;

namespace Dazidiro.Simulation;

public interface IEventBuffer : IDisposable
{
    void EmitEvents();
}

/// <summary>Keeps events until they are emitted, each on its own and in their order.</summary>
public sealed class EventBuffer<T>(int capacity) : IObservable<T>, IEventBuffer
{
    readonly Subject<T> subject = new();
    readonly List<T> buffer = new(capacity);
    string bufferName = nameof(EventBuffer<>);

    public IDisposable Subscribe(IObserver<T> observer) => subject.Subscribe(observer);

    /// <summary>Under which the time of those who hear of its events is measured.</summary>
    public void SetBufferName(string bufferName) => this.bufferName = bufferName;

    public void BufferEvent(T happened) => buffer.Add(happened);

    public void EmitEvents()
    {
        // Whoever hears of an event may cause the next one, which then waits for the next frame.
        var (count, told) = (buffer.Count, 0);
        AutoProfilerMarker.Begin(bufferName);
        try
        {
            while (told < count) subject.OnNext(buffer[told++]);
        }
        finally
        {
            buffer.RemoveRange(0, told); // also what somebody has failed at: nothing is paid twice
            AutoProfilerMarker.End();
        }
    }

    public void Dispose() => subject.OnCompleted();
}

/// <summary>Adds events up and always emits one: the sum, or the default when nothing happened.</summary>
public sealed class AccumulatingEventBuffer<T>(Func<T, T, T> accumulationFunction) : IObservable<T>, IEventBuffer where T : struct
{
    readonly Subject<T> subject = new();
    T accumulatedBuffer;
    string bufferName = nameof(AccumulatingEventBuffer<>);

    public IDisposable Subscribe(IObserver<T> observer) => subject.Subscribe(observer);

    /// <inheritdoc cref="EventBuffer{T}.SetBufferName"/>
    public void SetBufferName(string bufferName) => this.bufferName = bufferName;

    public void BufferEvent(T happened) => accumulatedBuffer = accumulationFunction(accumulatedBuffer, happened);

    public void EmitEvents()
    {
        var sum = accumulatedBuffer;
        accumulatedBuffer = default;
        AutoProfilerMarker.Begin(bufferName);
        subject.OnNext(sum);
        AutoProfilerMarker.End();
    }

    public void Dispose() => subject.OnCompleted();
}
