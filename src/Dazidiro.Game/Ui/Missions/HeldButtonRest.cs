using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Progression;

namespace Dazidiro.Ui;

/// <summary>Whoever holds a button for a job has what he wants once it is done, and may need his money for another.</summary>
public sealed class HeldButtonRest(IMissionCollectionModel missions, UiTree tree, IDisposer disposer) : IInitializable
{
    public void Initialize() => missions.ObserveDoneCount().RegisterIncrease().SubscribeBlind(() =>
    {
        foreach (var button in tree[UiLayer.Panels].GetAll<LongPressReactiveButton>()) button.Rest();
    }).AddTo(disposer);
}
