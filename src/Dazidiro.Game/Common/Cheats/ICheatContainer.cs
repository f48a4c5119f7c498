using Dazidiro.Cheats;

namespace Dazidiro.Common;

/// <summary>
/// Whose public properties and actions the debug console offers for as long as its context lives; see
/// <see cref="CheatOption"/>. Bound in one of the installers of <see cref="CheatRegistration"/>.
/// </summary>
public interface ICheatContainer;
