namespace Dazidiro.Foundation;

/// <summary>Says that whoever uses a package has to implement this interface for it, or may.</summary>
[AttributeUsage(AttributeTargets.Interface)]
public sealed class ClientImplementationAttribute(bool isRequired = true) : Attribute
{
    public bool IsRequired => isRequired;
}
