namespace Dazidiro.Entities;

/// <summary>Put back to its start when a pool hands its entity out again.</summary>
public interface IEntityPoolResettable
{
    void OnReset();
}
