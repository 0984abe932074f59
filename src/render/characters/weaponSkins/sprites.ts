// The pictures that only skins of weapons are drawn with.
import { RepeatWrapping, SRGBColorSpace, type Texture } from 'three';
import { glowInto, paint } from './softDot';

export const star4 = (): Texture =>
  paint('star4', 128, (pen) => {
    const size = 128;
    glowInto(pen, size, size * 0.16);
    const half = (size * 0.036) / 2;
    for (const across of [true, false]) {
      const streak = pen.createLinearGradient(0, 0, across ? size : 0, across ? 0 : size);
      streak.addColorStop(0, 'rgba(255, 255, 255, 0)');
      streak.addColorStop(0.5, 'rgba(255, 255, 255, 0.9)');
      streak.addColorStop(1, 'rgba(255, 255, 255, 0)');
      pen.fillStyle = streak;
      if (across) pen.fillRect(0, size / 2 - half, size, half * 2);
      else pen.fillRect(size / 2 - half, 0, half * 2, size);
    }
  });

/** Soft blots that join at the borders. */
export const cloudNoise = (): Texture => {
  const size = 128;
  const texture = paint('noise', size, (pen) => {
    pen.fillStyle = '#000';
    pen.fillRect(0, 0, size, size);
    for (let blot = 0; blot < 90; blot++) {
      const [x, y, radius] = [Math.random() * size, Math.random() * size, 6 + Math.random() * 20];
      for (const dx of [-size, 0, size])
        for (const dy of [-size, 0, size]) {
          const glow = pen.createRadialGradient(x + dx, y + dy, 0, x + dx, y + dy, radius);
          glow.addColorStop(0, 'rgba(255, 255, 255, 0.22)');
          glow.addColorStop(1, 'rgba(255, 255, 255, 0)');
          pen.fillStyle = glow;
          pen.fillRect(0, 0, size, size);
        }
    }
  });
  texture.wrapS = texture.wrapT = RepeatWrapping;
  return texture;
};

export type SkyStyle = 'night' | 'forge' | 'frost';
type Glow = readonly [color: string, x: number, y: number, radius: number];
const skies: Record<
  SkyStyle,
  { gradient: readonly [string, string, number, string]; glows: readonly Glow[]; stars: number }
> = {
  night: {
    gradient: ['#0b0a1c', '#070610', 0.55, '#03030a'],
    glows: [
      ['120, 60, 190, 0.10', 0.38, 0.3, 0.33],
      ['60, 170, 160, 0.08', 0.72, 0.22, 0.26],
      ['230, 140, 40, 0.06', 0.5, 0.6, 0.38],
    ],
    stars: 420,
  },
  forge: {
    gradient: ['#0c0705', '#080503', 0.6, '#120903'],
    glows: [
      ['230, 110, 30, 0.07', 0.45, 0.78, 0.4],
      ['255, 150, 60, 0.045', 0.66, 0.62, 0.28],
    ],
    stars: 70,
  },
  frost: {
    gradient: ['#0a1524', '#071019', 0.55, '#04080f'],
    glows: [
      ['110, 170, 220, 0.08', 0.42, 0.25, 0.36],
      ['150, 210, 255, 0.05', 0.68, 0.5, 0.29],
    ],
    stars: 150,
  },
};

function starColor(style: SkyStyle, alpha: number): string {
  if (style === 'frost') return `rgba(205, 235, 255, ${0.8 * alpha})`;
  if (style === 'forge') return `rgba(255, ${150 + Math.floor(Math.random() * 60)}, 60, ${0.5 * alpha})`;
  if (Math.random() >= 0.18) return `rgba(255, 255, 255, ${alpha})`;
  return Math.random() < 0.5 ? `rgba(255, 190, 110, ${alpha})` : `rgba(130, 225, 210, ${0.9 * alpha})`;
}

export const skyTexture = (style: SkyStyle): Texture => {
  const texture = paint(`sky_${style}`, 1024, (pen) => paintSky(pen, style));
  texture.colorSpace = SRGBColorSpace;
  return texture;
};

function paintSky(pen: CanvasRenderingContext2D, style: SkyStyle): void {
  const size = 1024;
  const {
    gradient: [top, middle, stop, bottom],
    glows,
    stars,
  } = skies[style];
  const sky = pen.createLinearGradient(0, 0, 0, size);
  sky.addColorStop(0, top);
  sky.addColorStop(stop, middle);
  sky.addColorStop(1, bottom);
  pen.fillStyle = sky;
  pen.fillRect(0, 0, size, size);
  for (const [color, x, y, radius] of glows) {
    const glow = pen.createRadialGradient(x * size, y * size, 0, x * size, y * size, radius * size);
    glow.addColorStop(0, `rgba(${color})`);
    glow.addColorStop(1, `rgba(${color.replace(/[\d.]+$/, '0')})`);
    pen.fillStyle = glow;
    pen.fillRect(0, 0, size, size);
  }
  const isNight = style === 'night';
  for (let star = 0; star < stars; star++) {
    pen.fillStyle = starColor(style, 0.2 + Math.random() * (isNight ? 0.35 : 0.5));
    pen.beginPath();
    pen.arc(Math.random() * size, Math.random() * size, Math.random() * (isNight ? 1.5 : 1.1) + 0.3, 0, 2 * Math.PI);
    pen.fill();
  }
}
