uniform sampler2D withoutSun;

out vec4 colour;

void main() { colour = texelFetch(withoutSun, ivec2(gl_FragCoord.xy), 0); }
