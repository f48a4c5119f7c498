namespace Dazidiro.Foundation;

/// <summary>Where every pending promise is made. What the given function throws fails the new promise, never the caller.</summary>
static class Create
{
    public static IDisposablePromise New(Action<PromiseFacade> resolver) => Run<PromiseFacade, object?, Exception>(new(), resolver);

    public static IDisposablePromise<A> New<A>(Action<PromiseFacade<A>> resolver) => Run<PromiseFacade<A>, A, Exception>(new(), resolver);

    public static IDisposablePromise<A, E> New<A, E>(Action<PromiseFacade<A, E>> resolver) => Run<PromiseFacade<A, E>, A, E>(new(), resolver);

    static TFacade Run<TFacade, A, E>(TFacade facade, Action<TFacade> resolver) where TFacade : PromiseFacade<A, E>
    {
        try
        {
            resolver(facade);
        }
        catch (Exception e)
        {
            PromiseFramework.OnFailure(facade, e);
        }
        return facade;
    }
}
