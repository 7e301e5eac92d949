namespace Engine;

/// <summary>
/// A rule about how content fits together, such as "no two objects of a scene save under the same id". The engine finds
/// all classes with this interface and asks them in <see cref="Content.Check"/>.
/// </summary>
public interface IContentRule
{
    void Check(AllContent content, ContentCheck check);
}
