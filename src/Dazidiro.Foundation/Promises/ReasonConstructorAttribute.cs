/*
 * Makes a rejection reason from an exception by reflection. PromiseFramework.OnFailure turns to it
 * last, after a direct match, a carried reason and a registered transformer.
 */
using System.Reflection;

namespace Dazidiro.Foundation;

/// <summary>Marks the constructor with which a reason type is made from any exception.</summary>
[AttributeUsage(AttributeTargets.Constructor)]
public sealed class ReasonConstructorAttribute : Attribute
{
    internal static bool TryCreate<A, E>(Exception exception, out E reason)
    {
        reason = default!;
        var constructor = typeof(E).GetConstructors(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .FirstOrDefault(candidate => candidate.IsDefined(typeof(ReasonConstructorAttribute), inherit: false));
        if (constructor is null) return false;
        try
        {
            reason = (E)constructor.Invoke([exception]);
            return true;
        }
        catch (Exception e)
        {
            // Invoke wraps what the constructor throws, so the innermost cause is reported here;
            // false then lets OnFailure report the first exception too.
            PromiseFramework.ReportUnhandledException<A, E>(e.GetBaseException());
            return false;
        }
    }
}
