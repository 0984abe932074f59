// Ranges and areas of the KAL7 tables are written in pixels, times in milliseconds.
const PIXELS_PER_YARD = 16;

export function kal7Yards(px: number): number {
  return px / PIXELS_PER_YARD;
}
