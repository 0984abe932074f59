import { highwatchDecor } from '../../../../src/game/content/models/decor/highwatch';
import type { ArtRow } from '../../pipeline/artRow';
import { modelRow } from '../solid/modelRow';
import * as horn from './greatHorn';
import * as ground from './ground';
import { hornLamp } from './horns';
import * as houses from './houses';
import * as square from './square';
import * as wall from './wall';

const builders = { ...ground, ...horn, ...houses, ...square, ...wall };

/** A ring of wall is many props, so each is one mesh: its few planks and flags take the relief of stone. */
export const rows: ArtRow[] = [
  ...Object.entries(highwatchDecor).map(([key, { url, size }]) =>
    modelRow(url, builders[key as keyof typeof highwatchDecor], { size, bodyName: 'Stone' }),
  ),
  modelRow('/models/props/streetlamp_thornpeak_horn.glb', hornLamp, { bodyName: 'post' }),
].map((row) => ({ ...row, wave: 2 }));
