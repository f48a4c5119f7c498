in vec3 shaded;
in vec3 sunny;
in vec3 onShadowMap;
in vec2 underClouds;

uniform sampler2D shadowMap;
uniform float shadows;

layout(location = 0) out vec4 colour;
layout(location = 1) out vec4 withoutSun;

float InSun(vec2 offset) { return texture(shadowMap, onShadowMap.xy + offset).r < onShadowMap.z ? 0.0 : 1.0; }

#ifdef CLOUDS
uniform vec2 wind; // that has moved them, in units
uniform float cloudShade;

// Hills and valleys from 0 to 1, a unit from one to the next. The heights at the four corners come by chance.
float Hills(vec2 at)
{
    vec2 cell = floor(at), within = fract(at);
    vec4 x = fract((cell.x + vec4(0, 1, 0, 1)) * 0.1031), y = fract((cell.y + vec4(0, 0, 1, 1)) * 0.1031);
    vec4 mixed = x * (y + 33.33) + y * (x + 33.33) + x * (x + 33.33);
    vec4 heights = fract((x + y + 2.0 * mixed) * (x + mixed));
    within *= within * (3.0 - 2.0 * within);
    vec2 sides = mix(heights.xz, heights.yw, within.x);
    return mix(sides.x, sides.y, within.y);
}

// Large ones with ragged edges; the rags are quicker.
float Clouds() { return cloudShade * smoothstep(0.5, 0.75, 0.75 * Hills((underClouds - wind) / 75.0) + 0.25 * Hills((underClouds - wind * 1.3) / 21.0)); }
#else
float Clouds() { return 0.0; }
#endif

void main()
{
#if SHADOW_TAPS == 1
    float lit = InSun(vec2(0));
#else
    vec2 texel = 1.4 / vec2(textureSize(shadowMap, 0));
    float lit = 0.0;
    for (int x = -2; x <= 2; x++)
        for (int y = -2; y <= 2; y++)
            lit += InSun(vec2(x, y) * texel) / 25.0;
#endif
    colour = vec4(shaded + sunny * mix(1.0, lit, shadows) * (1.0 - Clouds()), 1);
    withoutSun = vec4(shaded, 1);
}
