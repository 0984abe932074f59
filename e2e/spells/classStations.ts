// The tour's look at what only some classes have: each pet beside its owner, and each gauge empty, half and full.
import type { AuraKind } from '../../src/game/content/abilities/auraKind';
import type { PlayerClass } from '../../src/game/content/shared/constants';
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';

const MEADOW = { x: 4, z: -40 };

type Charges = [id: string, kind: AuraKind, stacks: number][];
interface Scene {
  picture: string;
  spec: string;
  /** Cast one after the other, whatever they cost. */
  casts?: string[];
  charges?: Charges;
  devotion?: { value: number; ascensionCharges: number; ascensionRemaining: number };
}

const stepsOf = (spec: string, full: number, charges: (count: number) => Charges): Scene[] =>
  Object.entries({ empty: 0, half: Math.floor(full / 2), full }).map(([step, count]) => ({
    picture: `gauge-${spec}-${step}`,
    spec,
    charges: count > 0 ? charges(count) : [],
  }));
const counted = (spec: string, kind: AuraKind, full: number) => stepsOf(spec, full, (count) => [[kind, kind, count]]);
const devout = (picture: string, value: number, ascensionCharges = 0): Scene => ({
  picture: `gauge-devotion-${picture}`,
  spec: 'retribution',
  charges: ascensionCharges ? [['divine_ascension', 'divine_ascension', ascensionCharges]] : [],
  devotion: { value, ascensionCharges, ascensionRemaining: ascensionCharges && 45 },
});

const PETS: Partial<Record<PlayerClass, Scene[]>> = {
  warlock: [
    { picture: 'pet-emberkin', spec: 'destruction', casts: ['summon_imp', 'summon_infernal'] },
    { picture: 'pet-gloomshade', spec: 'affliction', casts: ['summon_voidwalker'] },
    {
      picture: 'pet-army',
      spec: 'demonology',
      casts: ['raise_graveguard', 'raise_skeletal_warrior', 'raise_bone_mage', 'raise_gravewing', 'metamorphosis'],
    },
    { picture: 'soulwell', spec: 'affliction', casts: ['soulwell'] },
  ],
  mage: [{ picture: 'pet-elemental', spec: 'frost', casts: ['summon_water_elemental'] }],
  hunter: [{ picture: 'pet-wolf', spec: 'beast_mastery' }],
};

const GAUGES: Partial<Record<PlayerClass, Scene[]>> = {
  warlock: [
    ...stepsOf('affliction', 100, (count) => [
      ['affliction_doom', 'affliction_doom', count],
      ['affliction_fate_threads', 'affliction_fate_threads', Math.floor(count / 33)],
    ]),
    ...counted('demonology', 'soul_fragments', 5),
    ...counted('destruction', 'destruction_ruin', 5),
  ],
  mage: [
    ...stepsOf('fire', 2, (count) => [[count === 1 ? 'heating_up' : 'hot_streak', 'internal_cd', 1]]),
    ...counted('arcane', 'arcane_charge', 4),
    ...counted('frost', 'icicles', 5),
  ],
  paladin: [devout('empty', 0), devout('half', 10), devout('full', 20), devout('ascended', 4, 3)],
};

async function setScene(player: ScriptedPlayer, { spec, casts = [], charges = [], devotion }: Scene): Promise<void> {
  const { page } = player;
  const give = (held: Charges) =>
    page.evaluate((auras) => {
      const { player: hero } = window.__game.world;
      hero.auras = hero.auras.filter(({ kind }) => kind.startsWith('form_'));
      hero.resource = hero.maxResource;
      const lasting = { duration: 600, remaining: 600, value: 0, school: 'shadow', sourceId: hero.id } as const;
      for (const [id, kind, stacks] of auras) hero.auras.push({ ...lasting, id, name: id, kind, stacks });
    }, held);
  await page.evaluate((chosen) => {
    const { world } = window.__game;
    if (world.talentSpec !== chosen) world.applyTalents({ spec: chosen, rows: {} });
  }, spec);
  for (const id of casts) {
    await give([['soul_fragments', 'soul_fragments', 5]]);
    await page.evaluate((ability) => {
      const { world } = window.__game;
      world.player.gcdRemaining = 0;
      const { x, z } = world.player.pos;
      if (ability === 'summon_infernal') world.castAbilityAt(ability, { x: x - 6, z: z + 4 });
      else world.castAbility(ability);
      world.player.castRemaining = 0.01;
    }, id);
    await player.wait(0.2);
  }
  await give(charges);
  if (devotion)
    await page.evaluate((given) => Object.assign(window.__game.world.player.paladinDevotion ?? {}, given), devotion);
  await player.wait(casts.length > 0 ? 9 : 1);
}

function sceneStation(scenes: Partial<Record<PlayerClass, Scene[]>>): Station {
  return async (fileFor) => {
    for (const [cls, ofClass] of Object.entries(scenes) as [PlayerClass, Scene[]][]) {
      const player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=low' });
      const pet = { templateId: 'forest_wolf', name: 'Ash', mode: 'defensive', autoTaunt: true, hp: 1e6 };
      try {
        await player.enterAs({ cls, level: 20, at: MEADOW, saved: cls === 'hunter' ? ({ pet } as object) : {} });
        await player.page.evaluate(() => window.__game.fixDayPhase(0.45));
        for (const scene of ofClass) {
          await setScene(player, scene);
          await player.picture(fileFor(scene.picture));
        }
        for (const fault of new Set(player.faults)) console.warn(fault);
      } finally {
        await player.leave();
      }
    }
  };
}

export const classStations: Record<string, Station> = { pets: sceneStation(PETS), gauges: sceneStation(GAUGES) };
