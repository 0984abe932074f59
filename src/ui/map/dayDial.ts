import { daylightLevel, dayPhaseAt } from '../../game/content/shared/dayCycle';
import { FULL_TURN } from '../../game/content/shared/numbers';
import { type MapColour, mixInto } from '../../game/content/terrain/paint/mapColours';
import type { HudOverlay } from '../hud/services';
import { byId } from '../kit/elements';
import { mapPalette } from './palette';
import { disc, penOf, ring, strokeShape } from './pen';

const CENTRE = 44;
const RING_RADIUS = 34;
const ARCS = 60;
const SEAM = 0.02; // radians by which an arc covers the next
const SUN = '#ffd45a';
const MOON = '#e2e8f6';
const NIGHT: MapColour = [20, 28, 66];
const TWILIGHT: MapColour = [214, 124, 96];
const DAY: MapColour = [104, 164, 226];
const RAYS = Array.from({ length: 8 }, (_, index) => {
  const at = (radius: number) => [Math.cos, Math.sin].map((part) => CENTRE + radius * part((index / 8) * FULL_TURN));
  return `M${at(11.5)}L${at(15.5)}`;
}).join('');

function skyColour(daylight: number): string {
  const colour: MapColour = [...TWILIGHT];
  mixInto(colour, daylight < 0.5 ? NIGHT : DAY, Math.abs(2 * daylight - 1));
  return `rgb(${colour.map(Math.round).join(' ')})`;
}

/** Midnight is at the bottom, and the day runs clockwise. */
const angleOf = (phase: number) => Math.PI / 2 + phase * FULL_TURN;

/** The day as a ring of sky, with a bead for the present hour. */
export class DayDial implements HudOverlay {
  private readonly dayNightCtx = penOf(byId<HTMLCanvasElement>('minimap-daynight'));

  everySecond(): void {
    const { dayNightCtx: pen } = this;
    const phase = dayPhaseAt(Date.now());
    const daylight = daylightLevel(phase);
    pen.clearRect(0, 0, 2 * CENTRE, 2 * CENTRE);
    pen.lineWidth = 11;
    for (let arc = 0; arc < ARCS; arc++) {
      pen.strokeStyle = skyColour(daylightLevel((arc + 0.5) / ARCS));
      pen.beginPath();
      pen.arc(CENTRE, CENTRE, RING_RADIUS, angleOf(arc / ARCS), angleOf((arc + 1) / ARCS) + SEAM);
      pen.stroke();
    }
    disc(pen, CENTRE, CENTRE, 26.5, skyColour(daylight));
    if (daylight >= 0.5) {
      disc(pen, CENTRE, CENTRE, 8, SUN);
      strokeShape(pen, RAYS, SUN, 2);
    } else {
      disc(pen, CENTRE, CENTRE, 8.8, MOON);
      disc(pen, 48.4, 40.8, 8.8, skyColour(daylight));
    }
    const x = CENTRE + RING_RADIUS * Math.cos(angleOf(phase));
    const y = CENTRE + RING_RADIUS * Math.sin(angleOf(phase));
    Object.assign(pen, { shadowColor: 'white', shadowBlur: 8 });
    disc(pen, x, y, 5.2, 'white');
    pen.shadowBlur = 0;
    ring(pen, x, y, 5.2, mapPalette().keyline, 2);
  }
}
