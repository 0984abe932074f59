import type { CanvasTexture } from 'three';
import { canvasTexture, fillRadial, paintCanvas, rgba } from '../assets/painted';

const MIDDLE = 128;
/** x, y, radius, darkness. */
const MARIA = [
  [92, 92, 46, 0.8],
  [150, 78, 32, 0.6],
  [168, 128, 38, 0.7],
  [84, 158, 30, 0.5],
  [132, 140, 22, 0.4],
];
/** Count, spread, smallest and largest radius. */
const CRATERS = [
  [5, 92, 9, 15],
  [16, 108, 3, 7],
];

/** The full face; the sky shades it by its phase. */
export function paintMoon(): CanvasTexture {
  const canvas = paintCanvas(
    256,
    256,
    (pen, random) => {
      fillRadial(pen, MIDDLE, MIDDLE, MIDDLE, [
        [0, '#f7f9ff'],
        [0.55, '#ecf1fc'],
        [0.8, '#d5dcf2'],
        [1, '#a9b2d4'],
      ]);
      for (const [x, y, radius, dark] of MARIA) {
        fillRadial(pen, x, y, radius, [
          [0, rgba(150, 160, 191, dark)],
          [0.58, rgba(172, 181, 206, 0.7 * dark)],
          [1, rgba(172, 181, 206, 0)],
        ]);
      }
      for (const [count, spread, smallest, largest] of CRATERS) {
        for (let i = 0; i < count; i++) {
          const [angle, out, size] = [
            random.range(0, 2 * Math.PI),
            Math.sqrt(random.next()) * spread,
            random.range(smallest, largest),
          ];
          const [x, y] = [MIDDLE + Math.cos(angle) * out, MIDDLE + Math.sin(angle) * out];
          fillRadial(pen, x, y, size, [
            [0, rgba(126, 136, 170, 0.9)],
            [0.72, rgba(152, 161, 191, 0.62)],
            [1, rgba(152, 161, 191, 0)],
          ]);
          pen.lineWidth = Math.max(1.2, 0.2 * size);
          pen.strokeStyle = rgba(252, 253, 255, 0.72);
          pen.beginPath();
          pen.arc(x, y, 0.84 * size, 0.8 * Math.PI, 1.6 * Math.PI);
          pen.stroke();
        }
      }
    },
    97,
  );
  return canvasTexture(canvas);
}
