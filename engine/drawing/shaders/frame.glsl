#version 330

// What holds for the whole frame. FrameBlock.cs has the same fields in the same order.
layout(std140) uniform Frame
{
    mat4 toClip;
    mat4 toShadow;   // a place on the shadow map
    vec4 eye;        // w: seconds, for things that flow
    vec4 sunFrom;    // towards the sun
    vec4 sun;
    vec4 sky;
    vec4 ground;
    vec4 gloom;
    vec4 figureLight;
    vec4 fogColor;   // w: how much the thickest fog hides
    vec4 fogReach;   // x: where it begins, y: 1 / its depth, z: how many lamps shine
    vec4 friendRim;
    vec4 enemyRim;
    vec4 lamps[8];   // place and reach
    vec4 lampColors[8];
};
