/*
 * Pairs a key with its value; an update replaces the pair.
 */
namespace Dazidiro.Stats;

public readonly record struct Stat(StatId Id, double Value);
