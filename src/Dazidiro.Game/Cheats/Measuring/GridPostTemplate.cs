using Dazidiro.Engine.Objects;
using Dazidiro.Entities;

namespace Dazidiro.Cheats;

/// <summary>
/// Makes the post round which the <see cref="GroundGrid"/> lies. It is kept with the level, so whoever has moved things
/// in the level's file measures from the same place after the next start.
/// </summary>
public sealed class GridPostTemplate : IEntityTemplate
{
    public const string Name = "GridPost";

    public string Address => Name;

    public MonoEntity Create()
    {
        var (node, identifier) = (new SceneNode(Name), new IdentifierComponent());
        identifier.GenerateUniqueId(Name);
        var post = new MonoEntity(node);
        post.Add(identifier)
            .Add(new TransformComponent(node))
            .Add(new ActiveTagComponent { VisibilityRange = 4, IsActive = true })
            .Add(new CornersComponent())
            .Add(new PersistenceComponent(
                (nameof(TransformComponent), nameof(TransformComponent.Position)), (nameof(ActiveTagComponent), nameof(ActiveTagComponent.IsActive)),
                (nameof(CornersComponent), nameof(CornersComponent.Corners)))
            {
                IsDynamicEntity = true,
                PrefabAddress = Name,
            });
        return post;
    }
}
