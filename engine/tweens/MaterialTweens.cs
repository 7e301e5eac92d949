/*
 * Builds tweens on the Tweens that the caller picks, reading and writing one material property by
 * name.
 */
namespace Engine;

/// <summary>Changes named properties of materials.</summary>
public static class MaterialTweens
{
    extension(Tweens tweens)
    {
        // These lambdas capture the property name, so they can't be static and each call allocates
        // a closure.
        public Tween Color(Material material, string property, Color to, float seconds) => tweens.Value(
            material, material => material.GetColor(property), (material, color) => material.SetColor(property, color), to, seconds);

        public Tween Float(Material material, string property, float to, float seconds) => tweens.Value(
            material, material => material.GetFloat(property), (material, value) => material.SetFloat(property, value), to, seconds);
    }
}
