// Flat-shaded models, many at once. What the sun gives and what is left in the shade are settled for each corner;
// the fragment only mixes them.
layout(location = 0) in vec3 place;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 colour;
layout(location = 3) in vec4 toWorldX;
layout(location = 4) in vec4 toWorldY;
layout(location = 5) in vec4 toWorldZ;
layout(location = 6) in vec4 tint;

#include Walk.glsl

uniform mat4 camera;
uniform mat4 sun;
uniform vec3 toSun;
uniform float tolerance;

out vec3 shaded;
out vec3 sunny;
out vec3 onShadowMap;
out vec2 underClouds; // where the sun's ray comes down that passes here

uniform vec3 sunlight;
uniform vec3 skyAbove;
uniform vec3 skyBelow;

void main()
{
    vec4 p = Walking(place);
    vec3 world = vec3(dot(toWorldX, p), dot(toWorldY, p), dot(toWorldZ, p));
    vec3 n = normalize(vec3(dot(toWorldX.xyz, normal), dot(toWorldY.xyz, normal), dot(toWorldZ.xyz, normal)));
    vec3 own = colour.rgb * tint.rgb;
    shaded = own * mix(vec3(1), mix(skyBelow, skyAbove, n.y * 0.5 + 0.5), colour.a); // what has no alpha shines by itself
    sunny = own * sunlight * max(dot(n, toSun), 0.0) * colour.a;
    onShadowMap = vec3(sun * vec4(world + n * 0.25, 1)) * 0.5 + 0.5 - vec3(0, 0, tolerance); // a little off the surface, or it would shade itself
    underClouds = world.xz - toSun.xz / toSun.y * world.y;
    gl_Position = camera * vec4(world, 1);
}
