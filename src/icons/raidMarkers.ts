// The eight signs that a group hangs over its enemies, drawn around the origin within 44 units.
type Pen = CanvasRenderingContext2D;

/** No two are equally light, so that they differ for an eye that tells no hues apart. */
export const RAID_MARKERS = [
  { name: 'star', color: '#ffe04a' },
  { name: 'circle', color: '#ff9426' },
  { name: 'diamond', color: '#a23ae0' },
  { name: 'triangle', color: '#1fad55' },
  { name: 'moon', color: '#9fd0ee' },
  { name: 'square', color: '#2a7cf0' },
  { name: 'cross', color: '#b5141c' },
  { name: 'skull', color: '#fffdf6' },
] as const;
const raidMarkerOutline = '#120d14';
const RIM = 6; // units
const IMAGE_SIDE = 96; // pixels, and as many units

function polygon(pen: Pen, ...corners: [x: number, y: number][]): void {
  pen.beginPath();
  for (const [x, y] of corners) pen.lineTo(x, y);
  pen.closePath();
}

function disc(pen: Pen, x: number, radius: number): void {
  pen.beginPath();
  pen.arc(x, 0, radius, 0, 2 * Math.PI);
}

function fillAndOutline(pen: Pen, color: string): void {
  pen.fillStyle = color;
  pen.fill();
  pen.lineWidth = RIM;
  pen.strokeStyle = raidMarkerOutline;
  pen.stroke();
}

/** What is left of a disc at the left when one of radius 40 at `biteX` is taken out of it. */
function crescent(pen: Pen, radius: number, biteX: number, color: string): void {
  pen.save();
  disc(pen, biteX, 40);
  pen.rect(-50, -50, 120, 100);
  pen.clip('evenodd');
  disc(pen, -4, radius);
  pen.fillStyle = color;
  pen.fill();
  pen.restore();
}

const outlined =
  (trace: (pen: Pen) => void) =>
  (pen: Pen, color: string): void => {
    trace(pen);
    fillAndOutline(pen, color);
  };

const SHAPES: Record<(typeof RAID_MARKERS)[number]['name'], (pen: Pen, color: string) => void> = {
  star: outlined((pen) => {
    const corner = (_: unknown, index: number): [number, number] => {
      const reach = index % 2 === 0 ? 44 : 21;
      return [reach * Math.sin((index * Math.PI) / 5), 3 - reach * Math.cos((index * Math.PI) / 5)];
    };
    polygon(pen, ...Array.from({ length: 10 }, corner));
  }),
  circle: outlined((pen) => disc(pen, 0, 37)),
  diamond: outlined((pen) => polygon(pen, [0, -42], [38, 0], [0, 42], [-38, 0])),
  triangle: outlined((pen) => polygon(pen, [0, -40], [38, 32], [-38, 32])),
  moon(pen, color) {
    crescent(pen, 40, 20, raidMarkerOutline);
    crescent(pen, 34, 23, color);
  },
  square: outlined((pen) => polygon(pen, [-34, -34], [34, -34], [34, 34], [-34, 34])),
  cross(pen, color) {
    pen.beginPath();
    for (const side of [-1, 1]) {
      pen.moveTo(28 * side, -28);
      pen.lineTo(-28 * side, 28);
    }
    for (const stroke of [
      { lineWidth: 16 + 2 * RIM, strokeStyle: raidMarkerOutline },
      { lineWidth: 16, strokeStyle: color },
    ]) {
      Object.assign(pen, stroke).stroke();
    }
  },
  skull(pen, color) {
    pen.beginPath();
    pen.arc(0, -7, 33, 0.75 * Math.PI, 0.25 * Math.PI);
    pen.lineTo(18, 21);
    pen.lineTo(17, 39);
    pen.lineTo(-17, 39);
    pen.lineTo(-18, 21);
    pen.closePath();
    fillAndOutline(pen, color);
    pen.fillStyle = raidMarkerOutline;
    for (const side of [-1, 1]) {
      pen.beginPath();
      pen.ellipse(12 * side, -7, 8, 9, 0, 0, 2 * Math.PI);
      pen.fill();
      pen.fillRect(6 * side - 2, 26, 4, 12);
    }
    polygon(pen, [0, 3], [5, 14], [-5, 14]);
    pen.fill();
  },
};

/** A number that is no marker's gives a white disc. */
export function paintRaidMarker(pen: Pen, index: number): void {
  const marker = RAID_MARKERS[index];
  pen.lineJoin = pen.lineCap = 'round';
  if (marker) SHAPES[marker.name](pen, marker.color);
  else outlined((pen) => disc(pen, 0, 36))(pen, '#ffffff');
}

const urls: string[] = [];

export function raidMarkerUrl(index: number): string {
  if (urls[index]) return urls[index];
  const canvas = Object.assign(document.createElement('canvas'), { width: IMAGE_SIDE, height: IMAGE_SIDE });
  const pen = canvas.getContext('2d');
  if (!pen) return '';
  pen.translate(IMAGE_SIDE / 2, IMAGE_SIDE / 2);
  paintRaidMarker(pen, index);
  urls[index] = canvas.toDataURL();
  return urls[index];
}
