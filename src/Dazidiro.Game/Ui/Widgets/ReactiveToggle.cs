/*
 * Offers a toggle's state as a reactive property to subscribe to; the property starts false and
 * follows the base Toggle through its Changed event, until Lifetime ends.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public interface IReadOnlyToggle
{
    bool IsOn { get; }
    IReadOnlyReactiveProperty<bool> IsOnAsReactiveProperty { get; }
}

public interface IToggle : IReadOnlyToggle
{
    new bool IsOn { get; set; }
}

public class ReactiveToggle : Toggle, IToggle
{
    readonly ReactiveProperty<bool> isOn = new(false);

    public ReactiveToggle()
    {
        Changed += value => isOn.Value = value;
        isOn.AddTo(Lifetime);
    }

    public IReadOnlyReactiveProperty<bool> IsOnAsReactiveProperty => isOn;
}
