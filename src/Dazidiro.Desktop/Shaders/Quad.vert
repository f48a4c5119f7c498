layout(location = 0) in vec3 place;
layout(location = 1) in vec2 at;
layout(location = 2) in vec4 colour;
layout(location = 3) in vec4 outline;
layout(location = 4) in vec4 form;
layout(location = 5) in vec4 clip;
layout(location = 6) in vec3 rest; // radius of the clip's corners, width of the outline, kind

uniform vec2 window;

out vec2 onWindow;
out vec2 onQuad;
out vec4 tint;
flat out vec4 line;
flat out vec4 shape;
flat out vec4 bounds;
flat out vec3 more;

void main()
{
    onWindow = place.xy;
    onQuad = at;
    tint = vec4(colour.rgb * colour.a, rest.z > 3.5 ? 0.0 : colour.a);
    line = vec4(outline.rgb * outline.a, outline.a);
    shape = form;
    bounds = clip;
    more = rest;
    gl_Position = vec4(place.xy / window * vec2(2, -2) + vec2(-1, 1), place.z, 1);
}
