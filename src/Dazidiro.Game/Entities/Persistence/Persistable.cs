namespace Dazidiro.Entities;

/// <summary>On a component's property: it may outlive the session, if the entity's <see cref="PersistenceComponent"/> names it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class PersistableAttribute : Attribute;

/// <param name="TypeName">The component's class, without namespace.</param>
public readonly record struct PersistedValueIdentifier(string TypeName, string MemberName);

/// <summary>A class, unlike a plain value, is kept only if it says itself when it has changed.</summary>
public interface IPersistableClass
{
    bool HasChanges { get; set; }
}

/// <summary>Notices what is written by index; adding and removing are not changes.</summary>
public sealed class PersistableList<T> : List<T>, IPersistableClass
{
    public PersistableList() { }

    public PersistableList(int count) : base(Enumerable.Repeat(default(T)!, count)) { }

    public bool HasChanges { get; set; }

    public new T this[int index]
    {
        get => base[index];
        set
        {
            base[index] = value;
            HasChanges = true;
        }
    }
}
