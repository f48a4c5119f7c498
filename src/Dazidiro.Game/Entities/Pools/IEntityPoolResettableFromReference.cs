namespace Dazidiro.Entities;

/// <summary>Put back to what its template gives it when a pool hands its entity out again.</summary>
public interface IEntityPoolResettableFromReference
{
    /// <param name="referenceEntity">A fresh one of the same template, which never enters the world.</param>
    void OnReset(IEntity referenceEntity);
}
