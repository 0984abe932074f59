// Paints the film of the start page and writes it to `public`: a build can't, since that takes a browser.

import { readFileSync } from 'node:fs';
import { writeAtomically } from '../art/pipeline/bundles';
import { Workshop } from '../art/pipeline/workshop';
import { encodeFilm } from './encode';
import { PAINTING, SKETCH, sketchOf } from './sketch';

const workshop = new Workshop();
const { entries } = await workshop.loadFamily('film', 'pictures/scenes/posterFilm.ts');
let painted = 0;
const frames = await Promise.all(
  entries.map(async (entry) => {
    const file = await workshop.make(entry);
    if (++painted % 12 === 0) console.log(`${painted} of ${entries.length} frames`);
    return file;
  }),
);
const film = await encodeFilm(frames);
writeAtomically('public/film/eastbrook-sunrise.webm', film);
const [[, painting]] = await workshop.makeAll(({ path }) => path === PAINTING);
writeAtomically(SKETCH, (await sketchOf(readFileSync(painting))).toBuffer('image/png'));
console.log(`${(film.length / 1e6).toFixed(2)} MB`);
