namespace Dazidiro.Common;

sealed class SubContext(DisposalScope disposable) : ISubContext, ISubContextDisposer
{
    public void Add(IDisposable item) => disposable.Add(item);

    public void Dispose() => disposable.Dispose();
}
