import { bridgemereDecor } from '../../../../src/game/content/models/decor/bridgemere';
import type { ArtRow } from '../../pipeline/artRow';
import { decorRows } from '../props/decorRows';
import * as bridge from './bridge';
import { eelTrapChapel } from './chapel';
import { nightcapHouse, willowInn } from './houses';
import * as square from './square';
import { innWillow } from './willow';

const builders = { nightcapHouse, willowInn, eelTrapChapel, innWillow, ...bridge, ...square };
export const rows: ArtRow[] = decorRows(bridgemereDecor, builders).map((row) => ({ ...row, wave: 2 }));
