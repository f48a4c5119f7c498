namespace Dazidiro.Foundation;

/// <summary>The other end of a promise. The first call settles it; later ones do nothing.</summary>
public interface IResolver<in A, in E>
{
    void Resolve(A value);
    void Reject(E reason);
    bool IsPending { get; }
}

/// <inheritdoc cref="IResolver{A, E}"/>
public interface IResolver<in A> : IResolver<A, Exception>;

/// <inheritdoc cref="IResolver{A, E}"/>
public interface IResolver : IResolver<object?>
{
    void Resolve();
}
