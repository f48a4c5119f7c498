using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Foundation;

/// <summary>Ready-made callbacks for where one is asked for.</summary>
public static class Do
{
    public static void Nothing() { }

    public static void Nothing<T>(T _) { }

    [DoesNotReturn]
    public static void Throw(Exception exception) => throw exception;

    [DoesNotReturn]
    public static T Throw<T>(Exception exception) => throw exception;
}
