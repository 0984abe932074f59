import { CanvasTexture, SRGBColorSpace } from 'three';
import { cssColor } from '../../game/content/shared/colors';

const SIZE = 128; // pixels
const INSET = 8;

const LABEL_COLORS = { '1': 0xd8483c, '2': 0x3f86e0, '3': 0x46ad52, '4': 0xe0a630, '5': 0x9a5df0 };
type Label = keyof typeof LABEL_COLORS;

const textures = new Map<Label, CanvasTexture>();

function paint(label: Label): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { width: SIZE, height: SIZE });
  const pen = canvas.getContext('2d');
  if (!pen) return canvas;
  Object.assign(pen, { fillStyle: cssColor(LABEL_COLORS[label]), strokeStyle: 'rgba(0,0,0,0.55)', lineWidth: 6 });
  pen.roundRect(INSET, INSET, SIZE - 2 * INSET, SIZE - 2 * INSET, 22);
  pen.fill();
  pen.stroke();
  Object.assign(pen, {
    font: `bold ${Math.round(0.62 * SIZE)}px sans-serif`,
    textAlign: 'center',
    textBaseline: 'middle',
  });
  Object.assign(pen, { fillStyle: '#ffffff', strokeStyle: 'rgba(0,0,0,0.6)', lineWidth: 8 });
  pen.strokeText(label, SIZE / 2, 68);
  pen.fillText(label, SIZE / 2, 68);
  return canvas;
}

/** A short bold label on a coloured tile. Each is made once, and kept for the life of the page. */
export function labelDiscTexture(label: Label): CanvasTexture {
  let texture = textures.get(label);
  if (!texture) {
    texture = new CanvasTexture(paint(label));
    texture.colorSpace = SRGBColorSpace;
    textures.set(label, texture);
  }
  return texture;
}
