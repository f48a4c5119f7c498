namespace Dazidiro.Balance;

/// <summary>The levels of the lucky wheel.</summary>
public sealed class RNGLevelProgressionSheet : Sheet<RNGLevelProgressionSheet.Row>
{
    public sealed class Row
    {
        [Key] public int LevelId;
        public double Cost;
        public double IdleSheriffBadge; // tickets a second while away
    }
}
