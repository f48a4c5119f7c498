namespace Dazidiro.Common;

/// <summary>
/// Asked for on the command line: gives any build the tools of its makers, and runs these cheats as soon as the junkyard is
/// there. A cheat without a path lists all that there are, and the game ends again.
/// </summary>
public sealed record DebugSession(IReadOnlyList<(string Path, string Value)> Cheats);
