// Lays a model flat on the ground, along the sun's rays.
layout(location = 0) in vec3 place;
layout(location = 3) in vec4 toWorldX;
layout(location = 4) in vec4 toWorldY;
layout(location = 5) in vec4 toWorldZ;

#include Walk.glsl

uniform mat4 camera;
uniform vec3 toSun;

const float RoadHeight = 0.34;
const float Nearer = 0.00003; // than the ground, but not than what stands on it

void main()
{
    vec4 p = Walking(place);
    vec3 world = vec3(dot(toWorldX, p), dot(toWorldY, p), dot(toWorldZ, p));
    world -= toSun * max(world.y - RoadHeight, 0.0) / toSun.y;
    gl_Position = camera * vec4(world, 1);
    gl_Position.z -= Nearer * gl_Position.w;
}
