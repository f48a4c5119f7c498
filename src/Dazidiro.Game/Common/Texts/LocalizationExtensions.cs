using System.Reactive.Disposables;
using System.Runtime.CompilerServices;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Common;

public static class LocalizationExtensions
{
    static readonly ConditionalWeakTable<Label, SerialDisposable> Following = [];

    /// <summary>Shows the text, also in the language that the player changes to, until the label gets another one in this way.</summary>
    public static void SetText(this Label textComponent, Func<string> term) =>
        Following.GetValue(textComponent, label => new SerialDisposable().AddTo(label.Lifetime)).Disposable =
            LocalizationService.FollowLanguage(() => textComponent.Text = term());

    public static void SetText(this Label textComponent, IObservable<string> term, IDisposer disposer) =>
        term.Subscribe(text => textComponent.Text = text).AddTo(disposer);
}
