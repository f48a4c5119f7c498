// Mixes one more sample into two pictures that are means of earlier ones.
uniform sampler2D lit;
uniform sampler2D shaded;
uniform float share;

layout(location = 0) out vec4 colour;
layout(location = 1) out vec4 withoutSun;

void main()
{
    ivec2 pixel = ivec2(gl_FragCoord.xy);
    colour = vec4(texelFetch(lit, pixel, 0).rgb, share);
    withoutSun = vec4(texelFetch(shaded, pixel, 0).rgb, share);
}
