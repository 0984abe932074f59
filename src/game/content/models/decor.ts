// Where the sets of scenery meet. Each set is made by an art family of its own, so that one zone's change doesn't
// remake the others.

import { bridgemereDecor } from './decor/bridgemere';
import { commonDecor } from './decor/common';
import type { DecorModel } from './decor/decorModel';
import { downsDecor } from './decor/downs';
import { drifthavenDecor } from './decor/drifthaven';
import { estateDecor } from './decor/estates';
import { farWildsDecor } from './decor/farWilds';
import { fenbridgeDecor } from './decor/fenbridge';
import { gallowmereDecor } from './decor/gallowmere';
import { garrisonDecor } from './decor/garrison';
import { gullhavenDecor } from './decor/gullhaven';
import { hedgewickDecor } from './decor/hedgewick';
import { highwatchDecor } from './decor/highwatch';
import { hollowDecor } from './decor/hollow';
import { icemantleDecor } from './decor/icemantle';
import { kal7HubDecor } from './decor/kal7Hubs';
import { lanternmereDecor } from './decor/lanternmere';
import { marshDecor } from './decor/marsh';
import { moonrestDecor } from './decor/moonrest';
import { nightbloomDecor } from './decor/nightbloom';
import { peaksDecor } from './decor/peaks';
import { reedHarbourDecor } from './decor/reedHarbour';
import { shoreDecor } from './decor/shores';
import { valeDecor } from './decor/vale';
import { villageDecor } from './decor/village';
import { wickharborDecor } from './decor/wickharbor';
import { wyrmwatchDecor } from './decor/wyrmwatch';

const table = {
  ...bridgemereDecor,
  ...commonDecor,
  ...valeDecor,
  ...villageDecor,
  ...wickharborDecor,
  ...fenbridgeDecor,
  ...garrisonDecor,
  ...marshDecor,
  ...moonrestDecor,
  ...peaksDecor,
  ...drifthavenDecor,
  ...estateDecor,
  ...hedgewickDecor,
  ...highwatchDecor,
  ...hollowDecor,
  ...icemantleDecor,
  ...lanternmereDecor,
  ...gallowmereDecor,
  ...gullhavenDecor,
  ...farWildsDecor,
  ...downsDecor,
  ...reedHarbourDecor,
  ...kal7HubDecor,
  ...shoreDecor,
  ...nightbloomDecor,
  ...wyrmwatchDecor,
};

export type DecorKey = keyof typeof table;
export const decorModels: Record<DecorKey, DecorModel> = table;

export function isDecorKey(key: string): key is DecorKey {
  return Object.hasOwn(decorModels, key);
}
