in float taken;

uniform vec3 sunShare;

layout(location = 0) out vec4 left;

void main() { left = vec4(1.0 - taken * sunShare, 1); }
