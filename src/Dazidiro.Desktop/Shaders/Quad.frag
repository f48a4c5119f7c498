in vec2 onWindow;
in vec2 onQuad;
in vec2 onTexture;
in vec4 tint;
flat in vec4 line;
flat in vec4 shape;
flat in vec4 bounds;
flat in vec2 kind;

uniform sampler2D letters;
uniform sampler2D pictures;

out vec4 colour; // with its alpha multiplied in

vec4 Multiplied(vec4 c) { return vec4(c.rgb * c.a, c.a); }

void main()
{
    if (kind.x > 1.5)
    {
        colour = texture(pictures, onTexture) * Multiplied(tint);
    }
    else
    {
        float inside; // how far inside the edge, in pixels
        if (kind.x > 0.5)
        {
            inside = (texture(letters, onTexture).r - 0.5) * shape.x;
            colour = mix(Multiplied(line), Multiplied(tint), clamp(inside + 0.5, 0.0, 1.0)) * clamp(inside + kind.y + 0.5, 0.0, 1.0);
        }
        else
        {
            vec2 q = abs(onQuad) - shape.xy + shape.z;
            inside = shape.z - length(max(q, 0.0)) - min(max(q.x, q.y), 0.0);
            float cover = shape.w > 0.0 ? smoothstep(-shape.w, shape.w, inside) : clamp(inside + 0.5, 0.0, 1.0);
            vec4 body = kind.y > 0.0 ? mix(Multiplied(line), Multiplied(tint), clamp(inside - kind.y + 0.5, 0.0, 1.0)) : Multiplied(tint);
            colour = body * cover;
        }
    }
    vec2 within = step(bounds.xy, onWindow) * step(onWindow, bounds.zw);
    colour *= within.x * within.y;
}
