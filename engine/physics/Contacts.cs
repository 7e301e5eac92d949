/*
 * Finds in each step what the triggers touch and compares it with what was touched before. Step
 * collects the triggers, Touch tests each against the colliders near it, and Note stamps the
 * pair's entry in _contacts with the number of the step. Entries without the current stamp have
 * ended, new ones have begun. Components hear of both only after the search, endings first, so
 * that no handler runs while _contacts or the search lists are being walked through.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Knows which triggers touch what, and tells the components on both objects when that begins and ends.</summary>
internal sealed class Contacts(World world, ColliderIndex colliders)
{
    // Whatever moves less than this in a step can't jump over anything.
    private const float LongestUnswept = 0.05f;

    private readonly Dictionary<(int, int), Contact> _contacts = [];
    private readonly List<Collider> _triggers = [];
    private readonly List<Collider> _near = new(256);
    private readonly List<(float Fraction, Collider Collider)> _met = [];
    private readonly List<Contact> _begun = [];
    private readonly List<Contact> _ended = [];
    private int _step;

    public void ForgetDestroyed()
    {
        _near.Clear();
        _met.Clear();
    }

    public void Step()
    {
        _step++;
        _triggers.Clear();
        colliders.Refresh();
        colliders.FindTriggers(_triggers);

        foreach (var trigger in _triggers)
            Touch(trigger);

        foreach (var (pair, contact) in _contacts)
        {
            if (contact.Step == _step)
                continue;

            // A Dictionary lets entries be removed while it is enumerated, but not added.
            _contacts.Remove(pair);
            _ended.Add(contact);
        }

        foreach (var contact in _ended)
            Tell(contact, static (component, other) => component.OnTriggerExit(other));

        foreach (var contact in _begun)
            Tell(contact, static (component, other) => component.OnTriggerEnter(other));

        _ended.Clear();
        _begun.Clear();
    }

    private void Touch(Collider trigger)
    {
        // A trigger without a mover counts as resting. Otherwise start is the shape moved back by
        // Travel: a way of 0.2 is swept, as its square 0.04 exceeds 0.0025, while one of 0.03 is
        // only tested at its end. The other collider is taken where it stands now in both cases.
        var way = trigger.Mover?.Travel ?? Vector3.Zero;
        var start = trigger.Shape.Moved(-way);
        var isSwept = way.LengthSquared() > LongestUnswept * LongestUnswept;
        var box = isSwept ? trigger.Shape.Bounds.With(start.Bounds) : trigger.Shape.Bounds;
        _near.Clear();
        _met.Clear();
        colliders.FindInBox(box, world.Layers.MetBy(trigger.Object.Layer), triggers: true, _near);

        foreach (var other in _near)
        {
            // Null has to be ruled out, or two colliders without a mover would count as parts of
            // the same body.
            if (other.Object == trigger.Object || (other.Mover is not null && other.Mover == trigger.Mover))
                continue;

            if (isSwept)
            {
                if (ShapePairs.Sweep(start, way, other.Shape, out var fraction, out _, out _))
                    AddMet(fraction, other);
            }
            else if (ShapePairs.Touch(trigger.Shape, other.Shape))
            {
                AddMet(0, other);
            }
        }

        foreach (var (_, other) in _met)
            Note(trigger, other);
    }

    /// <summary>A shot has to hear of the things in its way in the order in which it met them.</summary>
    private void AddMet(float fraction, Collider other)
    {
        var place = _met.Count;

        // Equal fractions stay in the order found: after 0.1 and 0.5, a 0.2 goes between them and
        // another 0.5 to the end.
        while (place > 0 && _met[place - 1].Fraction > fraction)
            place--;

        _met.Insert(place, (fraction, other));
    }

    private void Note(Collider one, Collider other)
    {
        // Two triggers may find each other, once from each side. With the smaller Presence first,
        // 7 and 4 give (4, 7) both times, so that they share one contact, which begins once.
        var pair = one.Presence < other.Presence ? (one.Presence, other.Presence) : (other.Presence, one.Presence);
        ref var contact = ref CollectionsMarshal.GetValueRefOrAddDefault(_contacts, pair, out var isKnown);

        if (!isKnown)
        {
            contact = new Contact(one, one.Presence, other, other.Presence);
            // The list gets a copy from before the stamp below, which only the dictionary's entry
            // needs.
            _begun.Add(contact);
        }

        contact.Step = _step;
    }

    private void Tell(in Contact contact, Action<Component, Collider> notice)
    {
        Tell(contact, contact.One, contact.Other, notice);
        Tell(contact, contact.Other, contact.One, notice);
    }

    private void Tell(in Contact contact, Collider told, Collider other, Action<Component, Collider> notice)
    {
        var components = told.Object.Components;

        // A handler may switch either side off, which ends the contact silently.
        for (var i = 0; i < components.Count && contact.Stands; i++)
        {
            if (components[i].Hooks.Trigger)
                world.Log.Guard(components[i], other, notice);
        }
    }

    private struct Contact(Collider one, int onePresence, Collider other, int otherPresence)
    {
        public int Step;

        public readonly Collider One => one;

        public readonly Collider Other => other;

        /// <summary>Both sides have stayed switched on since the contact began.</summary>
        public readonly bool Stands => one.Presence == onePresence && other.Presence == otherPresence;
    }
}
