namespace Dazidiro.Common;

public static class PrimitiveExtensions
{
    /// <summary>As sheets and addresses have it.</summary>
    public static string ToLowerCaseString(this bool value) => value ? "true" : "false";
}
