layout(location = 0) in vec3 place;
layout(location = 3) in vec4 toWorldX;
layout(location = 4) in vec4 toWorldY;
layout(location = 5) in vec4 toWorldZ;

#include Walk.glsl

uniform mat4 sun;

void main()
{
    vec4 p = Walking(place);
    gl_Position = sun * vec4(dot(toWorldX, p), dot(toWorldY, p), dot(toWorldZ, p), 1);
}
