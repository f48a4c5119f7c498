// Whoever has a stride sets one foot before the other: what is below his hips swings, left against right.
layout(location = 7) in float stride;

const float Hips = 1.2; // units above his soles
const float Swing = 0.5; // radians

vec4 Walking(vec3 place)
{
    if (stride == 0.0) return vec4(place, 1);
    float angle = sign(place.x) * stride * Swing;
    float sink = Hips * (1.0 - cos(angle)); // legs apart make him smaller
    if (place.y > Hips - 0.1) return vec4(place.x, place.y - sink, place.z, 1);
    vec2 leg = vec2(Hips - place.y, place.z);
    return vec4(place.x, Hips - sink - leg.x * cos(angle) + leg.y * sin(angle), leg.x * sin(angle) + leg.y * cos(angle), 1);
}
