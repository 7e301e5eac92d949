"""Hands a mesh over to Blender and lets its exporter write the .glb file.

What the game relies on: metres, y up, the front towards +z. One mesh, one material, one primitive. COLOR_0 holds the
sRGB colour as authored with the baked shade; its alpha is glow, from 0 (lit) to 1 (always full colour). In models
flagged `blended`, whose material is called "mark" and blends, the alpha is opacity and the colour is never lit.
"""

from __future__ import annotations

import math

import bpy
import numpy as np
from mathutils import Matrix, Vector

from .mesh import Mesh, matrix, turn
from .notation import Model


def clear():
    bpy.ops.wm.read_factory_settings(use_empty=True)


def add(model: Model, mesh: Mesh):
    """Puts the model into the open Blender scene and gives back its mesh object and its armature, or None."""
    name = model.name.split("/")[-1]
    armature = _armature(model, name) if model.bones else None
    body = bpy.data.objects.new(name, _data(name, mesh, "blended" in model.flags))
    bpy.context.scene.collection.objects.link(body)
    if armature:
        body.parent = armature
        body.modifiers.new("skeleton", "ARMATURE").object = armature
        for number, bone in enumerate(model.bones):
            group = body.vertex_groups.new(name=bone)
            group.add(np.flatnonzero(mesh.bones == number).tolist(), 1.0, "REPLACE")
    for node in model.nodes:
        _empty(model, node, armature or body)
    return body, armature


def export(path, animations=False):
    """Writes everything in the open scene."""
    path.parent.mkdir(parents=True, exist_ok=True)
    bpy.ops.export_scene.gltf(
        filepath=str(path), export_format="GLB", export_yup=True, export_normals=True, export_colors=True,
        export_texcoords=False, export_materials="EXPORT", export_animations=animations, export_skins=True,
        export_all_influences=False, export_morph=False, export_def_bones=False)


def _data(name, mesh, blended):
    data = bpy.data.meshes.new(name)
    data.from_pydata(mesh.points.tolist(), [], mesh.triangles.tolist())
    data.materials.append(_material(blended))
    colours = data.color_attributes.new("Colour", "BYTE_COLOR", "POINT")
    colours.data.foreach_set("color", np.column_stack([mesh.colours, mesh.glow]).ravel())
    data.polygons.foreach_set("use_smooth", [True] * len(data.polygons))
    data.use_auto_smooth = True
    data.auto_smooth_angle = math.pi
    data.normals_split_custom_set_from_vertices(mesh.normals.tolist())
    data.update()
    return data


def _material(blended):
    material = bpy.data.materials.new("mark" if blended else "model")
    material.blend_method = "BLEND" if blended else "OPAQUE"
    material.use_backface_culling = True
    return material


def _armature(model, name):
    armature = bpy.data.objects.new(name + ".skeleton", bpy.data.armatures.new(name))
    bpy.context.scene.collection.objects.link(armature)
    bpy.context.view_layer.objects.active = armature
    bpy.ops.object.mode_set(mode="EDIT")
    for bone in model.bones.values():
        made = armature.data.edit_bones.new(bone.name)
        # A bone that points straight up has the model's own axes, so code turns it about plain x, y and z.
        made.head = Vector(bone.pivot) * model.scale
        made.tail = made.head + Vector((0, 0, 0.1))
        made.parent = armature.data.edit_bones.get(bone.parent) if bone.parent else None
    bpy.ops.object.mode_set(mode="OBJECT")
    return armature


def _empty(model, node, parent):
    empty = bpy.data.objects.new(node.name, None)
    bpy.context.scene.collection.objects.link(empty)
    empty.parent = parent
    if parent.type == "ARMATURE":
        empty.parent_type = "BONE"
        empty.parent_bone = node.bone or next(iter(model.bones))
    bpy.context.view_layer.update()
    empty.matrix_world = Matrix(matrix(turn(*node.turned), np.array(node.place) * model.scale).tolist())
