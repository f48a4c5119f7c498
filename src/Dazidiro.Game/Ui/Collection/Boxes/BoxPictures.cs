using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Inventory;

namespace Dazidiro.Ui;

/// <summary>While a box is still announced and shut, the pictures of what comes next are taken.</summary>
public sealed class BoxPictures(IDefaultFeedbackItemModel announcements, IToolboxFeedbackItemModel toolboxes, UiTree tree, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        announcements.OnReceived.Subscribe(items =>
        {
            foreach (var box in items.Where(item => item.GameItemType == GameItemType.Gacha))
                Prepare(PictureKeys.BoxAlone(box.SubType), PictureKeys.BoxOnStage(box.SubType, isOpen: true));
        }).AddTo(disposer);
        toolboxes.OnReceived.Subscribe(box =>
            Prepare([.. box.Content.Select(item => GameItemVisualsResolver.GetIconSprite(item.GameItemType, item.SubType))])).AddTo(disposer);
    }

    /// <summary>The last one that is asked for comes first.</summary>
    void Prepare(params string[] pictures)
    {
        foreach (var picture in pictures.Reverse()) tree.Prepare(picture);
    }
}
