namespace Dazidiro.Help;

/// <param name="HasPanel">The game asks first, and only whoever says yes comes to the platform's dialog or page.</param>
public sealed record RateUsConfig(bool HasPanel);
