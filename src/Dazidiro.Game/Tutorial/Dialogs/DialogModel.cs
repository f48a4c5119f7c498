using System.Reactive;
using System.Reactive.Subjects;

namespace Dazidiro.Tutorial;

/// <summary>An answer that the player can give.</summary>
public sealed record DialogChoiceDto(Func<string> ButtonText, Action OnButtonClick);

/// <summary>A page on its way to the screen. Each is a thing of its own, even if it says the same.</summary>
/// <param name="type">What kind of dialog it belongs to.</param>
/// <param name="textId">Which of its texts, from 0.</param>
/// <param name="page">Which page of that, from 0.</param>
/// <param name="hasNextPage">Whether another one follows.</param>
/// <param name="choices">Answers; often none.</param>
public sealed class DialogDto<TType>(TType type, int textId, int page, bool hasNextPage, IReadOnlyList<DialogChoiceDto> choices)
{
    public TType Type => type;
    public int TextId => textId;
    public int Page => page;
    public bool HasNextPage => hasNextPage;
    public IReadOnlyList<DialogChoiceDto> Choices => choices;
}

/// <summary>What there is to say, and how.</summary>
public interface IDialogConfig<TType>
{
    /// <summary>Seconds for which taps on a new page don't count.</summary>
    float DialogContinueDelay { get; }

    /// <summary>Nobody else turns a page, so each of them waits for the player, whatever it says.</summary>
    bool IsTurnedByPlayerOnly { get; }

    int GetPageCount(TType type, int textId);

    /// <summary>Null for what does not exist.</summary>
    DialogPage? GetPage(DialogDto<TType> page);

    DialogVisualizationType GetDialogVisualizationType(DialogDto<TType> page);

    /// <summary>From 0, where the yard stays as bright as it is, to 1.</summary>
    float GetPanelBackgroundAlpha(DialogDto<TType> page);

    /// <summary>Without what stands for its placeholders.</summary>
    LocalizedString GetText(DialogDto<TType> page);
}

public interface IDialogTrigger<in TType>
{
    /// <param name="type">What kind.</param>
    /// <param name="dialogTextId">Which of its texts.</param>
    /// <param name="pageChoices">Answers, by page.</param>
    void ShowDialog(TType type, int dialogTextId, IReadOnlyDictionary<int, IReadOnlyList<DialogChoiceDto>>? pageChoices = null);

    /// <summary>Each time that the last page has been turned.</summary>
    IObservable<Unit> DialogCompleted { get; }
}

public interface IDialogModel<TType>
{
    /// <summary>The page on the screen, or null.</summary>
    IReadOnlyReactiveProperty<DialogDto<TType>?> Dialog { get; }

    /// <summary>To the next page, or to the end.</summary>
    void Continue();
}

public interface ICheatDialogModel
{
    /// <summary>Everything counts as said, and first answers as given.</summary>
    bool SkipDialog { set; }
}

public sealed class DialogModel<TType>(IDialogConfig<TType> config, IDisposer disposer) : IDialogTrigger<TType>, IDialogModel<TType>, ICheatDialogModel
{
    readonly ReactiveProperty<DialogDto<TType>?> dialog = new ReactiveProperty<DialogDto<TType>?>(null).AddTo(disposer);
    readonly Subject<Unit> dialogCompleted = new Subject<Unit>().AddTo(disposer);
    readonly Queue<DialogDto<TType>> pages = [];

    public bool SkipDialog { private get; set; }
    public IReadOnlyReactiveProperty<DialogDto<TType>?> Dialog => dialog;
    public IObservable<Unit> DialogCompleted => dialogCompleted;

    public void ShowDialog(TType type, int dialogTextId, IReadOnlyDictionary<int, IReadOnlyList<DialogChoiceDto>>? pageChoices = null)
    {
        if (SkipDialog)
        {
            foreach (var choices in pageChoices?.Values ?? []) choices.FirstOrDefault()?.OnButtonClick();
            dialogCompleted.OnNext(Unit.Default);
            return;
        }
        var count = config.GetPageCount(type, dialogTextId);
        for (var page = 0; page < count; page++)
            pages.Enqueue(new(type, dialogTextId, page, page + 1 < count, pageChoices?.GetValueOrDefault(page) ?? []));
        Continue();
    }

    public void Continue()
    {
        if (pages.TryDequeue(out var next))
        {
            Show(next);
            return;
        }
        dialog.Value = null;
        dialogCompleted.OnNext(Unit.Default);
    }

    void Show(DialogDto<TType> page)
    {
        try
        {
            dialog.Value = page;
        }
        catch when (dialog.Value == page)
        {
            // The rest of its text goes with it, and whoever waits behind it has the word.
            while (page.HasNextPage) page = pages.Dequeue();
            Continue();
            throw;
        }
    }
}
