/*
 * Hands the vale's decor list to `decorRows` with the builders of five modules in one object;
 * builder names must differ, or the later wins.
 */
import { valeDecor } from '../../../../src/game/content/models/decor/vale';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import * as camp from './camp';
import * as dig from './dig';
import * as sanctuaries from './sanctuaries';
import * as webs from './webs';
import * as wilds from './wilds';

export const rows: ArtRow[] = decorRows(valeDecor, { ...camp, ...dig, ...sanctuaries, ...webs, ...wilds });
