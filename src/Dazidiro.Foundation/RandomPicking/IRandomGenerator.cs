namespace Dazidiro.Foundation;

/// <summary>Draws one of several items. Each one's chance is its weight among all weights.</summary>
public interface IRandomGenerator<T>
{
    void AddOutcome(T item, int weight);
    void RemoveOutcome(T item);
    void RemoveOutcomes(IEnumerable<T> items);
    T GetRandom();
}

public interface IRandomGeneratorFactory
{
    IRandomGenerator<T> CreateGenerator<T>();
}
