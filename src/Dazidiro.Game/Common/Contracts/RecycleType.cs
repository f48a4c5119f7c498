namespace Dazidiro.Common;

/// <summary>A kind of junk.</summary>
public enum RecycleType
{
    Any = 0,
    Paper = 1,
    Plastic = 2,
    Metal = 3,
    Glass = 4,
}
