using System.Diagnostics;

namespace Dazidiro.Foundation;

static class StackTraceExtensions
{
    // Files that only pass on what somebody else wants.
    static readonly string[] Plumbing = ["Abstract", "Disposer", "ViewPool", "Composition"];

    /// <summary>The file and line from which the call came, with a number that grows with each name from there.</summary>
    /// <param name="stackTrace">With file names.</param>
    /// <param name="labelStart">What the name begins with. Files called so are passed over.</param>
    /// <param name="labelDictionary">How often each place was named so far.</param>
    public static string GetName(this StackTrace stackTrace, string labelStart, IDictionary<string, int> labelDictionary)
    {
        if (stackTrace.FrameCount == 0) return $"{labelStart}_X";
        var caller = stackTrace.GetFrames().FirstOrDefault(frame =>
            frame.GetFileName() is { } file && !Plumbing.Append(labelStart).Any(word => file.Contains(word, StringComparison.Ordinal)));
        if (caller is null) return $"{labelStart}_Y";
        var label = $"{Path.GetFileName(caller.GetFileName())}:{caller.GetFileLineNumber()}";
        var number = labelDictionary.TryGetValue(label, out var last) ? last + 1 : 0;
        labelDictionary[label] = number;
        return $"{labelStart}_{label}:{number}";
    }
}
