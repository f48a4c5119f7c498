layout(location = 0) in vec3 place;
layout(location = 2) in vec4 colour;

uniform mat4 camera;

out vec4 fog;

void main()
{
    fog = colour;
    gl_Position = camera * vec4(place, 1);
}
