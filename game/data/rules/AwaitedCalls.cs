using System.Reflection;

namespace Game.Data;

/// <summary>States wait until a clip says that a blow has landed or that an enemy has appeared. If no clip does, they never end.</summary>
internal sealed class AwaitedCalls : IContentRule
{
    private static readonly Type[] Waiting =
    [
        typeof(AnimationEventsCharacterView), typeof(AnimationEventsEnemyView), typeof(NPCs.DoctorEventsHolder), typeof(NPCs.SohaWardrobeEventsHolder),
    ];

    public void Check(AllContent content, ContentCheck check)
    {
        foreach (var animator in content.Everywhere<Animator>())
        {
            var missing = animator.Object.Components
                .Where(component => Waiting.Contains(component.GetType()))
                .SelectMany(component => component.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
                .Where(method => !method.IsSpecialName)
                .Select(method => method.Name)
                .Except(animator.Controller?.Calls.Select(call => call.Method) ?? [])
                .ToList();

            if (missing.Count > 0)
                check.Report(animator, "Controller", $"has no clip that calls {string.Join(" or ", missing)}, and somebody waits for it.");
        }
    }
}
