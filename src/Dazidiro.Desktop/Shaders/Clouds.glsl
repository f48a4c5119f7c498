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

// What they take of the sunlight at a place of the ground. Large ones with ragged edges; the rags are quicker.
float Clouds(vec2 place)
{
    return cloudShade * smoothstep(0.5, 0.75, 0.75 * Hills((place - wind) / 75.0) + 0.25 * Hills((place - wind * 1.3) / 21.0));
}
