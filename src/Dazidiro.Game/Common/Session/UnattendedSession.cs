namespace Dazidiro.Common;

/// <summary>Bound when a test or a script runs the game: nobody is there who could answer a question at the start.</summary>
public sealed class UnattendedSession;
