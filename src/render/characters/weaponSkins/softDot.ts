// The little pictures that particles are drawn with: painted once, and shared by all effects.
import { CanvasTexture, type Texture } from 'three';

const painted = new Map<string, Texture>();

export function paint(key: string, size: number, draw: (pen: CanvasRenderingContext2D) => void): Texture {
  let texture = painted.get(key);
  if (!texture) {
    const canvas = Object.assign(document.createElement('canvas'), { width: size, height: size });
    const pen = canvas.getContext('2d');
    if (pen) draw(pen);
    texture = new CanvasTexture(canvas);
    painted.set(key, texture);
  }
  return texture;
}

export function glowInto(pen: CanvasRenderingContext2D, size: number, radius: number): void {
  const glow = pen.createRadialGradient(size / 2, size / 2, 0, size / 2, size / 2, radius);
  glow.addColorStop(0, 'rgba(255, 255, 255, 1)');
  glow.addColorStop(1, 'rgba(255, 255, 255, 0)');
  pen.fillStyle = glow;
  pen.fillRect(0, 0, size, size);
}

export const softDot = (): Texture => paint('dot', 64, (pen) => glowInto(pen, 64, 32));
