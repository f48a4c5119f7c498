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
#include Clouds.glsl
#else
float Clouds(vec2 place) { return 0.0; }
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
    colour = vec4(shaded + sunny * mix(1.0, lit, shadows) * (1.0 - Clouds(underClouds)), 1);
    withoutSun = vec4(shaded, 1);
}
