// Names that others already use. Each one moves to a file of its own, in its folder, when its turn comes.
#pragma warning disable IDE0161 // More namespaces come and go here.
namespace Game.Entity
{
    public sealed record TaskActivationRequest;

    public sealed class ArrowPointer : Component;
}
