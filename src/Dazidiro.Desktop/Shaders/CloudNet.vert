// A net over the window, from its left lower corner on. Each mesh has two triangles, and none where no cloud is.
uniform mat4 toWorld;
uniform vec2 meshSize; // the window goes from -1 to 1
uniform float meshesInRow;
uniform float firstRow;

#include Clouds.glsl

out float taken;

vec2 OnWindow(vec2 knot) { return knot * meshSize - 1.0; }

float At(vec2 knot)
{
    vec4 near = toWorld * vec4(OnWindow(knot), -1, 1), far = toWorld * vec4(OnWindow(knot), 1, 1);
    vec3 from = near.xyz / near.w, way = far.xyz / far.w - from;
    return way.y < 0.0 ? Clouds(from.xz - way.xz * from.y / way.y) : 0.0;
}

void main()
{
    int mesh = gl_VertexID / 6, corner = gl_VertexID % 6, columns = int(meshesInRow);
    vec2 first = vec2(mesh % columns, mesh / columns + int(firstRow));
    vec4 corners = vec4(At(first), At(first + vec2(1, 0)), At(first + vec2(0, 1)), At(first + vec2(1)));
    int knot = corner < 3 ? corner : 6 - corner; // 0 1 2, 3 2 1
    taken = corners[knot];
    gl_Position = vec4(OnWindow(first + vec2(knot % 2, knot / 2)), 0, any(greaterThan(corners, vec4(0))) ? 1 : 0);
}
