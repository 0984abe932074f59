/** Box blur of an image of `parts` interleaved values a pixel; edges repeat. */
export function boxBlur(field: Float32Array, width: number, parts: number, radius: number): Float32Array {
  const stride = width * parts;
  const height = field.length / stride;
  const share = 1 / (2 * radius + 1);
  const across = new Float32Array(field.length);
  for (let line = 0; line < height * parts; line++) {
    const start = Math.floor(line / parts) * stride + (line % parts);
    let sum = 0;
    for (let x = -radius; x <= radius; x++) sum += field[start + Math.max(0, x) * parts];
    for (let x = 0; x < width; x++) {
      across[start + x * parts] = sum * share;
      sum +=
        field[start + Math.min(width - 1, x + radius + 1) * parts] - field[start + Math.max(0, x - radius) * parts];
    }
  }
  // Downward a whole row at a time, which is how the memory lies.
  const blurred = new Float32Array(field.length);
  const sums = new Float64Array(stride);
  for (let y = -radius; y <= radius; y++)
    for (let at = 0; at < stride; at++) sums[at] += across[Math.max(0, y) * stride + at];
  for (let y = 0; y < height; y++) {
    const entering = Math.min(height - 1, y + radius + 1) * stride;
    const leaving = Math.max(0, y - radius) * stride;
    for (let at = 0; at < stride; at++) {
      blurred[y * stride + at] = sums[at] * share;
      sums[at] += across[entering + at] - across[leaving + at];
    }
  }
  return blurred;
}

export const softBlur = (field: Float32Array, width: number, parts: number, radius: number): Float32Array =>
  boxBlur(boxBlur(field, width, parts, radius), width, parts, radius);

/** Linear light to a byte of sRGB. Up to the knee colours stay as chosen; above it they burn out softly. */
export function exposed(light: number): number {
  const knee = 0.7;
  const held = light < knee ? Math.max(0, light) : 1 - (1 - knee) * Math.exp((knee - light) / (1 - knee));
  return BYTE_OF_ROOT[Math.floor(Math.sqrt(held) * 1023)];
}

const BYTE_OF_ROOT = Float32Array.from({ length: 1024 }, (_, root) => 255 * (root / 1023) ** (2 / 2.2));
