// The campaign from its first map to its last.
import type { Chapter } from './chapter';
import { fordVillage } from './m01FordVillage';
import { reedTrail } from './m02ReedTrail';
import { oldForest } from './m03OldForest';
import { hillCity } from './m04HillCity';
import { riftGlade } from './m05RiftGlade';
import { candleCrypts } from './m06CandleCrypts';
import { boneGalleries } from './m07BoneGalleries';
import { mistFortress } from './m08MistFortress';
import { lanternFen } from './m09LanternFen';
import { bogKing } from './m10BogKing';
import { leechMangrove } from './m11LeechMangrove';
import { reedHarbour } from './m12ReedHarbour';
import { glassDunes } from './m13GlassDunes';
import { akhetTombs } from './m14AkhetTombs';
import { cinderCaldera } from './m15CinderCaldera';
import { sunForge } from './m16SunForge';
import { howlingTundra } from './m17HowlingTundra';
import { jarlsPass } from './m18JarlsPass';
import { nightVeil } from './m19NightVeil';
import { eclipseBastion } from './m20EclipseBastion';

export const kal7Chapters: readonly Chapter[] = [
  fordVillage,
  reedTrail,
  oldForest,
  hillCity,
  riftGlade,
  candleCrypts,
  boneGalleries,
  mistFortress,
  lanternFen,
  bogKing,
  leechMangrove,
  reedHarbour,
  glassDunes,
  akhetTombs,
  cinderCaldera,
  sunForge,
  howlingTundra,
  jarlsPass,
  nightVeil,
  eclipseBastion,
];
