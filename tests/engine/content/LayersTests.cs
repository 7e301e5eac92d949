/*
 * Checks how layers.json becomes layers: which of them meet, which bits they take and how a wrong
 * name is reported.
 */
using Engine;

namespace Tests.Content;

public sealed class LayersTests : IDisposable
{
    private readonly ContentFolder _content = new();

    [Fact]
    public void One_mention_lets_two_layers_meet()
    {
        _content.With("layers.json", """{ "Default": ["Enemy"], "Enemy": [], "Ignore Raycast": [] }""");
        using var world = _content.Open();
        var layers = world.World.Layers;

        // Only Default mentions Enemy, but the meeting holds both ways. Enemy doesn't mention
        // itself, so two enemies pass each other.
        Assert.True(layers.Meet(layers["Default"], layers["Enemy"]));
        Assert.True(layers.Meet(layers["Enemy"], layers["Default"]));
        Assert.False(layers.Meet(layers["Enemy"], layers["Enemy"]));
        // Bits follow the order in the file: Default is bit 0 and Enemy bit 1.
        Assert.Equal(new LayerMask(0b011), layers.Mask("Default", "Enemy"));
        Assert.False(layers.Visible.Contains(layers["Ignore Raycast"]));
    }

    [Fact]
    public void An_unknown_name_is_reported_with_its_place()
    {
        _content.With("layers.json", "{\n  \"Default\": [\n    \"Enmy\",\n  ],\n}");

        // Opening the content is enough to fail here.
        var error = Assert.Throws<ContentException>(_content.Open);

        Assert.StartsWith("layers.json:3: Default: there is no layer \"Enmy\"", error.Message);
    }

    public void Dispose() => _content.Dispose();
}
