import { mirefenZone } from '../../src/game/content/zones/mirefen/zone';
import { thornpeakZone } from '../../src/game/content/zones/thornpeak/zone';
import { type TouredZone, view } from '../view';
import { farZoneViews } from './farZoneViews';

export const touredZones: TouredZone[] = [
  {
    zone: mirefenZone,
    square: view(0, 288, 0),
    land: view(-4, 208, 0),
    sights: {
      fenbridge: view(-4, 254, 0.1),
      prowler_reeds: view(-34, 218, -0.5),
      deepfen_shallows: view(-64, 262, -1.1),
      widow_thicket: view(82, 324, -2.6),
      drowned_chapel: view(95, 432, 0),
      troll_mounds: view(-72, 412, -0.8),
      gravecaller_encampment: view(4, 478, -0.7),
      the_sunken_bastion: view(39, 503, 0.42),
      crater: view(141, 290, 1.1),
    },
  },
  {
    zone: thornpeakZone,
    square: view(0, 648, 0),
    land: view(0, 706, 0),
    sights: {
      highwatch: view(0, 614, 0),
      stalker_ridge: view(-32, 590, -1.6),
      deeprock_burrows: view(64, 610, 1.4),
      ogre_foothills: view(-70, 704, -1.8),
      drogmars_war_camp: view(-97, 727, -0.95),
      stormcrag: view(98, 746, 0.7),
      the_glimmermere: view(-58, 784, -2.65),
      wyrmcult_tents: view(45, 808, 0.65),
      revenant_fields: view(-30, 822, -0.9),
      gravewyrm_sanctum: view(1, 860, 0),
      stables: view(372, 626, 3.3),
    },
  },
  ...farZoneViews,
];

for (const { zone, sights } of touredZones)
  for (const { id } of zone.pois) if (!id || !sights[id]) throw new Error(`The tour of ${zone.id} leaves out ${id}`);
