// The sigils of the shows, worked out per pixel like the everyday shapes, but in a program that is fetched with them.
import { shapeSet } from '../../draw/shapeShader';

const PENS = /* glsl */ `
// A line thinner than a pixel is drawn a pixel wide, and fainter.
float stroke(float off, float width) {
  float wide = max(width, 0.8 * pixel);
  return (1.0 - smoothstep(wide - 0.7 * pixel, wide + 0.7 * pixel, abs(off))) * sqrt(width / wide);
}
float below(float value, float limit) { return 1.0 - smoothstep(limit - pixel, limit + pixel, value); }
float between(float value, float low, float high) { return below(value, high) * below(low, value); }
float toLine(vec2 at, vec2 a, vec2 b) { return length(at - a - (b - a) * clamp(dot(at - a, b - a) / dot(b - a, b - a), 0.0, 1.0)); }
vec2 toward(float angle) { return vec2(cos(angle), sin(angle)); }
// The point as the nearest of so many spokes sees it: x outward, y across.
vec2 folded(float d, float turn, float spokes) { return d * toward((fract((turn + 0.5) * spokes + 0.5) - 0.5) * 6.2832 / spokes); }
vec3 inked(float body) { return vec3(body, 0.12 * body * body, 0.85 * body); }
`;

/** Each is given `uv`, `d`, `turn`, `p` and `x`, and answers its ink. One with colours of its own sets `hue`. */
const PICTURES = {
  // For strips. p: heat of the core
  thread: `
    float body = 1.0 - uv.y * uv.y;
    return vec3(body, p * body * body * body * body, 0.85 * body);`,
  // p: how fast its knots run, x: their number
  stream: `
    float knots = 0.5 + 0.5 * sin(uv.x * x + uTime * p), across = abs(uv.y) / (0.55 + 0.45 * knots);
    float body = (1.0 - smoothstep(0.2, 1.0, across)) * (0.65 + 0.7 * noise(vec2(uv.x * 0.5 + uTime * p * 0.04, uv.y * 0.1)));
    return vec3(body, 0.5 * knots * line(across, 0.3), 0.85 * body);`,
  // p: the radius of its hole
  band: `return inked(stroke(d - 0.5 * (0.99 + p), 0.5 * (0.99 - p)));`,
  // Flames that trail behind a head, or stand on the ground: that is at the bottom. x: a seed
  blaze: `
    float back = max(0.0, 0.5 + 0.5 * uv.y), lick = noise(vec2(uv.x * 0.2 + x, back * 0.28 - uTime * 1.4 + x));
    float across = abs(uv.x) / max(sqrt(min(1.0, 7.0 * back)) * (1.0 - 0.75 * back), 0.02);
    float fuel = 1.0 - across - 1.9 * back * (1.0 - lick) + 0.5 * (lick - 0.35);
    float body = smoothstep(0.0, 0.18, fuel), heat = fuel - 0.6 * back;
    return vec3(body * (0.45 + 0.8 * smoothstep(0.0, 0.5, fuel)), body * (0.5 * smoothstep(0.25, 0.4, heat) + 0.8 * smoothstep(0.55, 0.75, heat)), 0.8 * body);`,
  glow: `
    float body = max(0.0, 1.0 - d * d);
    return inked(body * body);`,
  // A ring that glows inward, lined with dark so that a green one is seen on grass too. p: its radius; x: half its width
  edge: `
    float rim = stroke(d - p + x, x), haze = smoothstep(p - 9.0 * x, p, d) * step(d, p);
    return vec3(rim + 0.3 * haze * haze, 0.2 * rim, 0.9 * rim + 0.4 * haze * haze + 0.55 * line(d - p + 2.0 * x, 2.5 * x) * step(d, p));`,
  // A darkness that winds inward. p: how far it has turned; x: how brightly its arms show
  maw: `
    float arms = smoothstep(0.45, 0.9, noise(vec2(turn * 2.0 + d * 0.55 + p * 0.16, d * 0.16 + p * 0.03)));
    float body = 1.0 - smoothstep(0.86, 1.0, d + 0.1 * arms);
    return body * vec3(0.012 + x * arms * d * d, 0.0, 1.0);`,
  // p: how many; x: where they begin
  lashes: `
    vec2 at = folded(d, turn, p);
    float left = (1.0 - 0.14 * step(0.5, fract((turn * p + 0.5) * 0.5)) - d) / (1.0 - x);
    return inked(stroke(at.y, 0.022 * max(left, 1e-3)) * step(x, d) * step(0.0, left));`,
  // p: how many; x: a seed
  fissures: `
    float spoke = turn * p + 0.5 * (noise(uv * 0.35 + x) - 0.5), reach = 0.55 + 0.32 * hash(mod(floor(spoke), p) + x);
    float off = (fract(spoke) - 0.5) * d * 6.2832 / p, left = clamp(1.0 - d / reach, 0.0, 1.0) * step(0.08, d);
    float crack = stroke(off, 0.03 * left + 1e-4) * step(1e-3, left);
    return vec3(crack, 0.3 * crack, crack + 0.5 * line(d, 0.75));`,

  // The paladin's.
  sunCross: `
    vec2 at = abs(uv) * 32.0;
    float bars = stroke(min(at.x, at.y) / 32.0, 0.06) * below(d, 0.44);
    float rays = stroke((at.x - at.y) / 45.0, 0.035) * between(d, 0.53, 0.85);
    return inked(max(bars, 0.8 * max(rays, stroke(d - 0.625, 0.055))));`,
  diamond: `
    vec2 at = abs(uv);
    float bars = stroke(min(at.x, at.y), 0.06) * below(max(at.x, at.y), 0.47);
    return inked(max(bars, 0.86 * max(stroke(d - 0.59, 0.045), stroke((at.x + at.y - 0.9) * 0.707, 0.035))) + 0.15 * below(d, 0.59));`,
  // p: how many of its three sectors are lit
  verdict: `
    float sector = fract(turn + 0.75), field = between(d, 0.19, 0.64);
    float lines = max(stroke(d - 0.667, 0.043), stroke(d - 0.19, 0.033));
    lines = max(lines, stroke(folded(d, turn + 0.0417, 12.0).y, 0.04) * between(d, 0.76, 0.98));
    float border = stroke(folded(d, sector + 0.5, 3.0).y, 0.035) * field;
    float lit = step(floor(sector * 3.0) + 0.5, p) * field * (1.0 - border) * (d < 0.55 ? 1.0 : 0.78), heart = below(d, 0.143);
    float body = max(max(lines, 0.5 * border), max(lit, heart));
    return vec3(body + 0.05 * field, 0.45 * lit + heart, max(body, 0.7 * field));`,
  sunShield: `
    vec2 at = folded(d, turn + p * 0.159, 8.0);
    float rune = max(stroke(d - 0.285, 0.043), stroke(at.y, 0.047) * below(d, 0.36)), rim = stroke(d - 0.89, 0.1);
    return vec3(0.34 * below(d, 0.9) + 0.88 * rim + rune * x, 0.1 * below(d, 0.8) + rune * x, 0.3 * below(d, 0.9) + 0.7 * rim + 0.7 * rune * x);`,
  // Two thirds of a disc, which fades toward its tail.
  fan: `return inked(below(d, 0.98) * smoothstep(0.2, 1.0, d) * smoothstep(0.95, 0.3, turn) * step(0.3, turn));`,
  // x: its radius in yards
  hallowed: `
    vec2 ray = folded(d, turn, 12.0);
    float cracks = line(noise(uv * x * 0.03) - 0.5, 0.04) * (0.3 + noise(uv * 0.2 - uTime * 0.05)) * between(d, 0.3, 0.88);
    float sun = stroke(d - 0.24, 0.014) + stroke(ray.y, 0.16 * max(0.52 - d, 1e-3)) * between(d, 0.28, 0.52);
    float rim = stroke(d - 0.985, 0.013) + 0.7 * stroke(d - 0.89, 0.005) + stroke(length(folded(d, turn, 24.0) - vec2(0.935, 0.0)), 0.014);
    float body = max(max(sun, rim), 0.85 * cracks) + (0.09 + 0.2 * p) * below(d, 1.0);
    return vec3(body, 0.2 * rim + 0.3 * p * cracks, 0.85 * body);`,

  // The mage's. p, x: where its hands point, in turns
  clock: `
    float hands = min(toLine(uv, vec2(0.0), 0.56 * toward(1.571 - 6.2832 * p)), toLine(uv, vec2(0.0), 0.42 * toward(1.571 - 6.2832 * x)));
    float hours = stroke(folded(d, turn, 12.0).y, 0.018) * between(d, 0.62, 0.74);
    return inked(max(stroke(hands, 0.042), 0.86 * max(hours, stroke(d - 0.78, 0.055))));`,
  // x: half their width
  veins: `
    float vein = floor(turn * 10.0), odd = mod(vein, 2.0), inner = 0.18 + 0.035 * mod(vein, 3.0);
    float along = (d - inner) / (0.72 + 0.08 * odd - inner), bend = 0.11 * odd + along * (0.13 - 0.25 * odd) + 0.1 * noise(uv * 0.5) - 0.1;
    float body = stroke(((fract(turn * 10.0) - 0.5) * 0.628 - bend) * d, x * (1.3 - clamp(along, 0.0, 1.0))) * step(0.0, along) * step(along, 1.0);
    return vec3(body, 0.15 * body, body + p * line(d, 0.9));`,
  // x: half the width of a spoke
  runeCircle: `
    vec2 at = folded(d, turn, 16.0) - vec2(0.91, 0.0);
    float signs = stroke(min(abs(abs(at.x) + abs(at.y) - 0.055), toLine(at, vec2(0.0, 0.09), vec2(0.0, 0.2)) ), 0.007);
    float outer = between(d, 0.82, 0.995), inner = between(d, 0.451, 0.55), spokes = stroke(folded(d, turn, 8.0).y, x) * below(d, 0.45);
    float lips = stroke(d - 0.988, 0.008) + stroke(d - 0.825, 0.005) + stroke(d - 0.545, 0.005);
    float body = 0.55 * outer + 0.45 * inner + 0.6 * spokes + 0.18 * below(d, 0.5);
    return vec3(body + 0.4 * lips, 0.55 * signs + 0.3 * lips + 0.2 * spokes, 0.9 * body + 0.3 * lips);`,
  // A band of hoarfrost. p: the radius of its hole
  rime: `
    float band = between(d, p, 0.995), grain = noise(vec2(turn * 9.0, d * 0.35));
    float body = band * (0.35 + 0.65 * smoothstep(0.3, 0.8, grain)) + stroke(d - 0.985, 0.01);
    return vec3(body, 0.25 * band * smoothstep(0.7, 0.9, grain), 0.85 * body);`,

  // The warlock's and the warrior's.
  evilEye: `
    float lid = 0.38 * (1.0 - pow(abs(uv.x), 1.45)), body = below(abs(uv.y), lid + 0.055) * below(abs(uv.x), 0.96);
    vec3 colour = mix(vec3(0.144, 0.01, 0.314), vec3(0.491, 0.056, 1.0), below(lid - 0.055, abs(uv.y)));
    colour = mix(colour, vec3(0.076, 1.0, 0.22), below(d, 0.284) * below(abs(uv.y), lid));
    hue *= mix(colour, vec3(0.005, 0.002, 0.009), below(d, 0.103));
    return vec3(body, 0.0, body * (1.0 - 0.3 * p));`,
  skull: `
    vec2 at = vec2(abs(uv.x), uv.y);
    float bone = min(length(at - vec2(0.0, 0.16)) - 0.6, max(at.x - 0.28, abs(at.y + 0.5) - 0.14));
    float holes = min(length(at - vec2(0.24, 0.12)) - 0.17, max(at.x + 0.45 * at.y, -0.2 - at.y));
    holes = min(holes, max(min(at.x, abs(at.x - 0.15)) - 0.02, at.y + 0.36));
    float inside = below(bone, 0.0), body = inside * below(0.0, holes), halo = (1.0 - inside) * line(bone, 0.3);
    return vec3(body + 0.4 * halo * halo, 0.0, inside + 0.35 * halo * halo);`,
  // p: its pulse; x: its clock
  anchor: `
    float angle = turn * 6.2832;
    float spokes = smoothstep(0.9, 0.995, cos(8.0 * angle + 0.32 * x)) * smoothstep(0.32, 0.45, d) * (1.0 - smoothstep(0.72, 0.82, d));
    float glyphs = smoothstep(0.48, 0.9, sin(12.0 * angle - 0.42 * x)) * stroke(d - 0.69, 0.055);
    float violet = 1.45 * stroke(d - 0.82, 0.026) + stroke(d - 0.57, 0.013) + 0.8 * spokes + 0.72 * glyphs;
    float fel = 1.55 * stroke(d - 0.29, 0.03) + 0.42 * (1.0 - smoothstep(0.0, 0.28, d)) * (0.72 + 0.18 * p);
    hue *= 0.6 * (vec3(0.72, 0.18, 2.15) * violet + vec3(1.15, 0.72, 2.45) * glyphs * 0.45 + vec3(0.12, 2.1, 0.72) * fel);
    float body = min(violet + fel, 1.0);
    return vec3(body, 0.0, max(body, 0.45 * (1.0 - smoothstep(0.8, 1.0, d))));`,
  // p: how many
  runeTicks: `
    vec2 at = folded(d, turn, p);
    float arcs = (stroke(d - 0.836, 0.009) + stroke(d - 0.982, 0.009)) * between(at.y / d, 0.0, 0.11);
    return inked(max(arcs, stroke(at.y, 0.009) * between(d, 0.884, 0.985)));`,
  echoRunes: `
    float arc = turn * 18.0, arcs = (stroke(d - 0.554, 0.014) + stroke(d - 0.83, 0.014)) * step(fract(arc), 0.72) * step(mod(arc, 3.0), 2.0);
    vec2 at = folded(d, turn, 6.0);
    float hook = min(toLine(at, vec2(0.677, 0.13), vec2(0.677, 0.0)), toLine(at, vec2(0.677, 0.0), vec2(0.908, 0.0)));
    return inked(max(arcs, stroke(hook, 0.014)));`,
  // Eight letters, of one size on any circle. x: its radius in yards
  glyphs: `
    vec2 at = (folded(d, turn, 8.0) - vec2(0.54, 0.0)) * x;
    at.y = abs(at.y);
    float off = min(toLine(at, vec2(-0.18, 0.34), vec2(0.28, 0.0)), toLine(at, vec2(-0.04, 0.22), vec2(-0.04, 0.0)));
    return inked(stroke(off / x, 0.04 / x));`,
};

export type Picture = keyof typeof PICTURES;
export const showPictures = shapeSet('vfx-sigils', PICTURES, PENS);
