/*
 * Passes what is added to one DisposalScope, which either interface can end.
 */
namespace Dazidiro.Common;

sealed class SubContext : ISubContext, ISubContextDisposer
{
    readonly DisposalScope disposable = new();

    public void Add(IDisposable item) => disposable.Add(item);

    public void Dispose() => disposable.Dispose();
}
