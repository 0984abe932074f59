// Flags, nets and the sign over the gate, painted when the ground is built.

import { type CanvasTexture, DoubleSide, type Material, type Texture } from 'three';
import { type Crest, valeCupCrestById, valeCupCrests } from '../../game/content/contests/crests';
import { cssColor } from '../../game/content/shared/colors';
import { FULL_TURN } from '../../game/content/shared/numbers';
import { EMBLEM_BOX, EMBLEM_REACH, emblemPath } from '../../icons/emblems/nationEmblems';
import { sharedUniforms } from '../assets/air';
import { createWorldMaterial } from '../assets/materials';
import { canvasTexture, paintCanvas } from '../assets/painted';
import { patchShader, spliceChunks } from '../assets/worldMaterial';

const FLAG = { width: 192, height: 128, border: 8, hoist: 12.8, emblem: 0.64 };

const darker = (hex: number, share: number) =>
  cssColor([16, 8, 0].reduce((sum, shift) => sum | (Math.round(((hex >> shift) & 255) * share) << shift), 0));

/** Away from home the colours change places. */
export function paintNationFlag({ primary, secondary, emblem }: Omit<Crest, 'id'>, away = false): CanvasTexture {
  const [field, accent] = away ? [secondary, primary] : [primary, secondary];
  const { width, height, border, hoist } = FLAG;
  const canvas = paintCanvas(width, height, (pen) => {
    pen.fillStyle = cssColor(field);
    pen.fillRect(0, 0, width, height);
    const folds = pen.createLinearGradient(0, 0, 0, height);
    folds.addColorStop(0, 'rgba(255,255,255,0.10)');
    folds.addColorStop(0.55, 'rgba(0,0,0,0)');
    folds.addColorStop(1, 'rgba(0,0,0,0.16)');
    pen.fillStyle = folds;
    pen.fillRect(0, 0, width, height);
    pen.fillStyle = cssColor(accent);
    for (const y of [0, height - border]) pen.fillRect(0, y, width, border);
    pen.fillRect(0, 0, border + hoist, height);
    pen.fillRect(width - border, 0, border, height);
    const scale = (FLAG.emblem * height) / (2 * EMBLEM_REACH);
    const shape = new Path2D(emblemPath(emblem));
    for (const [colour, x, y] of [
      [darker(field, 0.55), 110.8, 68.1],
      [cssColor(accent), 0.56 * width, 0.5 * height],
    ] as const) {
      pen.setTransform(scale, 0, 0, scale, x - (scale * EMBLEM_BOX) / 2, y - (scale * EMBLEM_BOX) / 2);
      pen.fillStyle = colour;
      pen.fill(shape);
    }
  });
  const texture = canvasTexture(canvas);
  texture.anisotropy = 4;
  return texture;
}

const flags = new Map<string, CanvasTexture>();

export function nationFlag(nation: string, away = false): CanvasTexture {
  const key = `${nation}|${away}`;
  const flag = flags.get(key) ?? paintNationFlag(valeCupCrestById(nation) ?? valeCupCrests[0], away);
  flags.set(key, flag);
  return flag;
}

/** Held fast where x is 0, and blown about from 1.9 on. */
export function createValeCupFlagMaterial(texture: Texture, phase: number): Material {
  const material = createWorldMaterial({ map: texture, side: DoubleSide, roughness: 0.92 });
  return patchShader(material, 'cup-flag', (shader) => {
    shader.uniforms.uTime = sharedUniforms.uTime;
    shader.uniforms.uVcPhase = { value: phase };
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: 'uniform float uTime, uVcPhase;',
      begin_vertex: /* glsl */ `
        float fly = clamp(position.x / 1.9, 0.0, 1.0);
        transformed.z += sin(2.6 * uTime + uVcPhase + 2.1 * position.x) * 0.24 * fly * fly;
        transformed.y += sin(1.8 * uTime + 1.31 * uVcPhase + 1.6 * position.x) * 0.07 * fly;`,
    });
  });
}

export function paintValeCupNetTexture(): CanvasTexture {
  const canvas = paintCanvas(64, 64, (pen) => {
    pen.strokeStyle = 'rgba(236,231,214,0.95)';
    pen.lineWidth = 3;
    for (let at = 0; at <= 64; at += 16) {
      pen.beginPath();
      pen.moveTo(at, 0);
      pen.lineTo(at, 64);
      pen.moveTo(0, at);
      pen.lineTo(64, at);
      pen.stroke();
    }
  });
  const texture = canvasTexture(canvas, { repeat: true });
  texture.anisotropy = 4;
  return texture;
}

export function paintValeCupSignTexture(): CanvasTexture {
  const [width, height] = [256, 96];
  const canvas = paintCanvas(width, height, (pen) => {
    const outlined = (fill: string, line: string) => {
      pen.fillStyle = fill;
      pen.strokeStyle = line;
      pen.lineWidth = 4;
      pen.fill();
      pen.stroke();
    };
    pen.fillStyle = '#c9a86e';
    pen.fillRect(0, 0, width, height);
    for (let band = 0; band < 4; band++) {
      pen.fillStyle = band % 2 ? '#bd9b63' : '#d3b378';
      pen.fillRect(0, 24 * band, width, 22);
    }
    pen.strokeStyle = '#8a6a40';
    pen.lineWidth = 5;
    pen.strokeRect(3, 3, width - 6, height - 6);

    const [ballX, ballY, radius] = [0.32 * width, 48, 0.38 * height];
    pen.beginPath();
    pen.arc(ballX, ballY, radius, 0, FULL_TURN);
    outlined('#8a5a33', '#4a2d16');
    pen.beginPath();
    pen.moveTo(ballX - radius * 0.85, ballY - 10);
    pen.quadraticCurveTo(ballX, ballY + 22, ballX + radius * 0.85, ballY - 10);
    pen.setLineDash([5, 5]);
    pen.strokeStyle = '#e8d5a8';
    pen.lineWidth = 3;
    pen.stroke();
    pen.setLineDash([]);

    pen.beginPath();
    pen.arc(0.65 * width, 0.3 * height, 0.05 * width, Math.PI, FULL_TURN);
    pen.strokeStyle = '#7c4a20';
    pen.lineWidth = 4;
    pen.stroke();
    pen.beginPath();
    for (const [x, y] of [
      [0.56, 0.28],
      [0.74, 0.28],
      [0.71, 0.74],
      [0.59, 0.74],
    ])
      pen.lineTo(x * width, y * height);
    pen.closePath();
    outlined('#d98e4a', '#7c4a20');

    pen.strokeStyle = '#a67d1e';
    pen.lineWidth = 5;
    pen.lineCap = 'round';
    for (const [x, bend] of [
      [0.8, -8],
      [0.9, 8],
    ]) {
      pen.beginPath();
      pen.moveTo(x * width, 0.24 * height);
      pen.quadraticCurveTo(x * width + 2 * bend, 0.5 * height, x * width, 0.76 * height);
      pen.stroke();
    }
  });
  return canvasTexture(canvas);
}
