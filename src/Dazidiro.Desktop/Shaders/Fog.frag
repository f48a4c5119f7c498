// It hides what the sun meets and what lies in the shade alike.
in vec4 fog;

layout(location = 0) out vec4 colour;
layout(location = 1) out vec4 withoutSun;

void main() { colour = withoutSun = vec4(fog.rgb, smoothstep(0.0, 1.0, fog.a)); }
