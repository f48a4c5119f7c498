// Everything flat, from distances to its edge, so that it is sharp at every size. Colours have their alpha multiplied in.
in vec2 onWindow;
in vec2 onQuad;
in vec4 tint;
flat in vec4 line;
flat in vec4 shape;
flat in vec4 bounds;
flat in vec3 more;

uniform sampler2D ink;

out vec4 colour;

// How far a point lies inside a rounded box.
float Inside(vec2 from, vec2 halfSize, float radius)
{
    vec2 q = abs(from) - halfSize + radius;
    return radius - length(max(q, 0.0)) - min(max(q.x, q.y), 0.0);
}

void main()
{
    float outline = more.y;
#if defined(PICTURE)
    colour = texture(ink, onQuad) * tint;
#elif defined(LETTER)
    float inside = (texture(ink, onQuad).r - 0.5) * shape.x;
    colour = mix(line, tint, clamp(inside + 0.5, 0.0, 1.0)) * clamp(inside + outline + 0.5, 0.0, 1.0);
#else
    float inside = Inside(onQuad, shape.xy, shape.z);
    colour = outline > 0.0 ? mix(line, tint, clamp(inside - outline + 0.5, 0.0, 1.0)) : tint;
    colour *= shape.w > 0.0 ? smoothstep(-shape.w, shape.w, inside) : clamp(inside + 0.5, 0.0, 1.0);
#endif
    colour *= clamp(Inside(onWindow - (bounds.xy + bounds.zw) * 0.5, (bounds.zw - bounds.xy) * 0.5, more.x) + 0.5, 0.0, 1.0);
}
