import { CanvasTexture, SRGBColorSpace } from 'three';
import { cssColor } from '../../game/content/shared/colors';
import { RIFT_TIER_COLORS, type RiftTier } from '../../game/content/shared/constants';

const SIZE = 128; // pixels
const INSET = 8;

const textures = new Map<RiftTier, CanvasTexture>();

function paint(label: RiftTier): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { width: SIZE, height: SIZE });
  const pen = canvas.getContext('2d');
  if (!pen) return canvas;
  Object.assign(pen, { fillStyle: cssColor(RIFT_TIER_COLORS[label]), strokeStyle: 'rgba(0,0,0,0.55)', lineWidth: 6 });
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

/** A rift's grade, bold on a tile of its colour. Each is made once, and kept for the life of the page. */
export function labelDiscTexture(label: RiftTier): CanvasTexture {
  let texture = textures.get(label);
  if (!texture) {
    texture = new CanvasTexture(paint(label));
    texture.colorSpace = SRGBColorSpace;
    textures.set(label, texture);
  }
  return texture;
}
