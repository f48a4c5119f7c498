namespace Dazidiro.Foundation;

/// <summary>Joins promises of different values. The result rejects like the first of them that rejects.</summary>
public static class CombineFewExtensions
{
    public static IPromise CombineWith(this IPromise p1, IPromise p2) => Promise.All(p1, p2);

    public static IPromise<A> CombineWith<A>(this IPromise<A> p1, IPromise p2) => p1.CombineWith(p2.ToUnitPromise(), (value, _) => value);

    public static IPromise<A> CombineWith<A>(this IPromise p1, IPromise<A> p2) => p1.ToUnitPromise().CombineWith(p2, (_, value) => value);

    public static IPromise<(A, B)> CombineWith<A, B>(this IPromise<A> p1, IPromise<B> p2) =>
        Promise.CombineAll([Anonymous(p1), Anonymous(p2)], Extract<A, B>);

    public static IPromise<(A, B), E> CombineWith<A, B, E>(this IPromise<A, E> p1, IPromise<B, E> p2) =>
        Promise.CombineAll([Anonymous(p1), Anonymous(p2)], Extract<A, B>);

    public static IPromise<AB> CombineWith<A, B, AB>(this IPromise<A> p1, IPromise<B> p2, Func<A, B, AB> combiner) =>
        p1.CombineWith(p2).ThenSelect(pair => combiner(pair.Item1, pair.Item2));

    public static IPromise<AB, E> CombineWith<A, B, AB, E>(this IPromise<A, E> p1, IPromise<B, E> p2, Func<A, B, AB> combiner) =>
        p1.CombineWith(p2).ThenSelect(pair => combiner(pair.Item1, pair.Item2));

    public static IPromise<ABC> CombineWith<A, B, C, ABC>(this IPromise<A> p1, IPromise<B> p2, IPromise<C> p3, Func<A, B, C, ABC> combiner) =>
        p1.CombineWith(p2).CombineWith(p3, (ab, c) => combiner(ab.Item1, ab.Item2, c));

    public static IPromise<ABC, E> CombineWith<A, B, C, ABC, E>(this IPromise<A, E> p1, IPromise<B, E> p2, IPromise<C, E> p3, Func<A, B, C, ABC> combiner) =>
        p1.CombineWith(p2).CombineWith(p3, (ab, c) => combiner(ab.Item1, ab.Item2, c));

    public static IPromise<ABCD> CombineWith<A, B, C, D, ABCD>(
        this IPromise<A> p1, IPromise<B> p2, IPromise<C> p3, IPromise<D> p4, Func<A, B, C, D, ABCD> combiner) =>
        p1.CombineWith(p2).CombineWith(p3, p4, (ab, c, d) => combiner(ab.Item1, ab.Item2, c, d));

    public static IPromise<ABCD, E> CombineWith<A, B, C, D, ABCD, E>(
        this IPromise<A, E> p1, IPromise<B, E> p2, IPromise<C, E> p3, IPromise<D, E> p4, Func<A, B, C, D, ABCD> combiner) =>
        p1.CombineWith(p2).CombineWith(p3, p4, (ab, c, d) => combiner(ab.Item1, ab.Item2, c, d));

    static IPromise<object?> Anonymous<A>(IPromise<A> promise) => promise as IPromise<object?> ?? promise.ThenSelect(value => (object?)value);

    static IPromise<object?, E> Anonymous<A, E>(IPromise<A, E> promise) => promise as IPromise<object?, E> ?? promise.ThenSelect(value => (object?)value);

    static (A, B) Extract<A, B>(IReadOnlyList<object?> values) => ((A)values[0]!, (B)values[1]!);
}
