// What is as tall as a house is seen from miles away as a flat picture, painted with the other art from the very model.
// Each file shows all sides of one model in a row, and below them which way its texels face.

export const FAR_PICTURE_SIDES = 6;
const CELL = 48; // pixels
/** Yards. What is taller is seen from so far that it needs larger pictures. */
const LANDMARK_HEIGHT = 16;

interface Pictured {
  id: string;
  /** Of the tallest that stands anywhere, in yards. */
  height: number;
  /** The model's own. */
  size: { width: number; height: number; depth: number };
}

export const farPictureUrl = ({ id }: Pictured): string => `/textures/far/${id}.webp`;
export const farPictureCell = ({ height }: Pictured): number => (height > LANDMARK_HEIGHT ? 2 * CELL : CELL);
/** Half its width in yards: the model may turn in it. */
export const farPictureRadius = ({ size }: Pictured): number => Math.hypot(size.width, size.depth) / 2;
