// Abilities at four moments each, really cast in the running game: gathering, flight, impact, and what stays.
// `npm run look spells` draws all; `SPELLS='^mage |polymorph'` only those whose "class id" matches.
import { writeFileSync } from 'node:fs';
import type { AbilityDef, KnownAbility } from '../../src/game/content/abilities/ability';
import { abilityList } from '../../src/game/content/abilities/abilityDefs';
import { buildAbilityAtRank } from '../../src/game/content/abilities/known';
import { PLAYER_CLASSES } from '../../src/game/content/shared/constants';
import { MAX_LEVEL } from '../../src/game/content/shared/formulas';
import { classSpiritModels } from '../../src/render/vfx/spirits/classSpirits';
import { DRAWING_CALLS, ScriptedPlayer } from '../player';
import type { Station } from '../stations';
import { SHOW_SCENES } from './showScenes';

/** A meadow on a slope, so that a ring which cuts into the ground shows. */
const MEADOW = { x: 5, z: -43 };
const CELL = { width: 300, height: 200 };
/** Yards. What lies beyond takes software longer to draw than all the spells. */
const SIGHT = 32;
const HOURS = { day: 0.5, night: 0.94 };
/** Abilities a sheet. */
const PAGE = 20;

/** Ready at once and for anyone: the sheet is about looks, not about who may cast what when. */
function unconditional(known: KnownAbility): KnownAbility {
  const conditions = /^requires(?!Target$)|Cost$|^minRange$|^actionReplacement$|^targetsDead$|^partyOnlyTarget$/;
  const def = Object.fromEntries(Object.entries(known.def).filter(([field]) => !conditions.test(field)));
  return { ...known, def: def as KnownAbility['def'], cost: 0, cooldown: 0 };
}

/** A great show brings what its strip sets up before the cast, and four of its own moments. */
function takeOf(def: AbilityDef) {
  const known = unconditional(buildAbilityAtRank(def, MAX_LEVEL));
  const scene = SHOW_SCENES[def.class]?.findLast(
    ({ name, steps }) => name.startsWith(def.id) && steps.some(({ cast }) => cast === def.id),
  );
  const before = scene?.steps.filter(({ at }) => at < 0) ?? [];
  const casts = abilityList.filter(({ id }) => before.some(({ cast }) => cast === id));
  return {
    known: scene ? known : { ...known, castTime: Math.min(known.castTime, 1) },
    scene: scene && { ...scene, moments: [0, 2, 3, 4].map((moment) => scene.moments[moment]) },
    auras: before.flatMap(({ aura }) => aura ?? []),
    casts: casts.map((earlier) => ({ ...unconditional(buildAbilityAtRank(earlier, MAX_LEVEL)), castTime: 0 })),
    spirits: classSpiritModels(def.class),
  };
}

export async function drawSpellSheet(player: ScriptedPlayer, defs: AbilityDef[], file: string): Promise<void> {
  const picture = await player.page.evaluate(
    async (job) => {
      const { world, renderer } = window.__game;
      const { ctx } = world;
      const { fx, director, showLoader } = renderer.effects.spells;
      const gl = renderer.webgl.getContext();
      const { width, height } = job.cell;
      const sheet = Object.assign(document.createElement('canvas'), {
        width: 8 * width,
        height: height * Math.ceil(job.takes.length / 2),
      });
      const pen = sheet.getContext('2d');
      const [wolf, second, ...pack] = [...world.entities.values()].filter(
        ({ templateId }) => templateId === 'forest_wolf',
      );
      if (!pen || !second) throw new Error('No stage for the sheet');
      // They would come to its help.
      for (const { id } of pack) ctx.dropEntity(id);

      // The game gets its frames from here, one tick each, so that every moment is the same on any machine.
      const realFrame = window.requestAnimationFrame;
      let waiting: FrameRequestCallback[] = [];
      window.requestAnimationFrame = (callback) => waiting.push(callback);
      let now = await new Promise(realFrame);
      let wolfAt = job.at;
      let secondAt = job.at;
      const put = (unit: typeof wolf, { x, z }: typeof wolfAt, facing: number) => {
        Object.assign(unit.prevPos, Object.assign(unit.pos, ctx.groundPos(x, z)));
        unit.facing = unit.prevFacing = facing;
        unit.fallStartY = unit.pos.y;
        ctx.rebucket(unit);
      };
      const hold = (foe: typeof wolf, at: typeof wolfAt) => {
        put(Object.assign(foe, { hp: 5000, maxHp: 9000, swingTimer: 9, moveSpeed: 0, hostile: true }), at, Math.PI / 2);
        // Far from its den it would turn for home, and nothing would touch it.
        Object.assign(foe, { spawnPos: { ...foe.pos }, leashAnchor: null, aiState: 'idle' });
      };
      const step = (ticks: number, going: () => unknown = () => true) => {
        for (let left = ticks; left > 0 && going(); left--) {
          hold(wolf, wolfAt);
          hold(second, secondAt);
          const due = waiting;
          waiting = [];
          now += 50;
          for (const callback of due) callback(now);
        }
      };
      const shoot = (cell: number) => {
        for (const call of job.calls) Reflect.deleteProperty(gl, call);
        step(1);
        const [x, y] = [(cell % 8) * width, Math.floor(cell / 8) * height];
        pen.drawImage(renderer.webgl.domElement, x, y, width - (cell % 4 === 3 ? 6 : 1), height - 2);
        for (const call of job.calls) Reflect.set(gl, call, () => {});
      };

      for (const [row, { known, scene, auras, casts, spirits }] of job.takes.entries()) {
        const { def } = known;
        const pid = world.addPlayer(def.class, 'Caster');
        const caster = world.entities.get(pid) ?? wolf;
        world.setPlayerLevel(20, pid);
        if (scene) world.applyTalents({ spec: scene.spec, rows: {} }, pid);
        const hostile = def.requiresTarget && def.targetType !== 'friendly';
        const aimed = hostile || def.targetMode;
        const gap = def.range > 8 && aimed ? 7.5 : 2.6;
        const middle = ctx.groundPos(job.at.x - (aimed ? 0.6 * gap : 0.5), job.at.z);
        const wide = def.effects.some((effect) => 'radius' in effect);
        const back = Math.max(scene?.back ?? 0, wide ? 8 : 3.6 + 0.4 * gap);
        const leaps = (scene?.foes ?? 1) > 1 || def.effects.some(({ type }) => type === 'chainDamage');
        wolfAt = { x: job.at.x - gap, z: job.at.z };
        secondAt = { x: wolfAt.x - (leaps ? 1 : 70), z: wolfAt.z + 4 };
        put(caster, job.at, -Math.PI / 2);
        renderer.editorCam = {
          pos: { x: middle.x, y: middle.y + 0.7 * back, z: middle.z - back },
          target: { ...middle, y: middle.y + 1.4 },
        };
        const isReady = () =>
          renderer.views.get(pid)?.group.visible &&
          (!scene || showLoader.loaded.has(def.class)) &&
          spirits.every((model) => fx.spirits?.puppets.has(model));
        for (let left = 1500; left > 0 && !isReady(); left--) {
          step(1);
          await new Promise((resolve) => setTimeout(resolve, 20));
        }
        wolf.auras.length = second.auras.length = 0;
        ctx.groundAoEs.length = ctx.pendingProjectiles.length = ctx.frozenOrbs.length = 0;
        const cast = (ability: typeof known) => {
          ctx.players.get(pid)?.known.unshift(ability);
          const atFoe = ability.def.requiresTarget && ability.def.targetType !== 'friendly';
          const ready = { comboPoints: 5, hp: caster.maxHp / 2, hitBonus: 1, gcdRemaining: 0 };
          Object.assign(caster, ready, { targetId: atFoe ? wolf.id : pid });
          if (ability.def.targetMode) world.castAbilityAt(ability.def.id, wolfAt, pid);
          else world.castAbility(ability.def.id, pid);
          caster.autoAttack = ability.def.onNextSwing ?? false;
        };
        const lasting = { name: '', duration: 30, remaining: 30, value: 0, school: 'shadow', sourceId: pid } as const;
        for (const aura of auras) caster.auras.push({ ...lasting, ...aura });
        for (const earlier of casts) {
          cast(earlier);
          step(10);
        }
        step(4);
        fx.clear();
        fx.stats.clear();
        director.shows?.clear();
        cast(known);

        if (scene) {
          let ticks = 0;
          for (const [moment, seconds] of scene.moments.entries()) {
            step(Math.round(20 * seconds) - ticks - 1);
            shoot(4 * row + moment);
            ticks = Math.round(20 * seconds);
          }
        } else {
          step(1);
          // What the rules refuse for want of a pet, a curse or a corpse is shown by its cue alone.
          if (!caster.castingAbility && !fx.stats.has(def.id)) {
            const cue = { sourceId: pid, targetId: hostile ? wolf.id : pid, school: def.school, ability: def.id };
            ctx.emit({ type: 'spellfx', fx: def.projectileFx ?? 'selfCast', ...cue });
          }
          step(def.channel ? 3 : known.castTime > 0 ? 14 : 0);
          shoot(4 * row);
          // A channel is caught at its first tick.
          const untilTick = def.channel && (20 * def.channel.duration) / def.channel.ticks - 6;
          step(untilTick ?? 20, () => caster.castingAbility);
          const flies = ctx.pendingProjectiles.length > 0;
          step(flies ? (known.castTime > 0 ? 1 : 0) : 2);
          shoot(4 * row + 1);
          step(20, () => ctx.pendingProjectiles.length);
          step(flies ? 2 : 4);
          shoot(4 * row + 2);
          step(6);
          shoot(4 * row + 3);
        }
        Object.assign(pen, { font: 'bold 18px sans-serif', fillStyle: '#fff', lineWidth: 4 });
        for (const write of ['strokeText', 'fillText'] as const)
          pen[write](def.id, (row % 2) * 4 * width + 6, Math.floor(row / 2) * height + 20);
        world.removePlayer(pid);
        // Taming takes it out of the world.
        if (!world.entities.has(wolf.id)) ctx.addEntity(wolf);
        // A well or a totem would stand in the next one's picture.
        for (const { id, kind } of [...world.entities.values()]) if (id > pid && kind === 'object') ctx.dropEntity(id);
      }
      window.requestAnimationFrame = realFrame;
      for (const callback of waiting) realFrame(callback);
      return sheet.toDataURL();
    },
    { takes: defs.map(takeOf), at: MEADOW, cell: CELL, calls: DRAWING_CALLS },
  );
  writeFileSync(file, Buffer.from(picture.slice(picture.indexOf(',') + 1), 'base64'));
}

async function setHour(player: ScriptedPlayer, phase: number): Promise<void> {
  await player.page.evaluate((fixed) => window.__game.fixDayPhase(fixed), phase);
  await player.wait(1);
}

export async function prepareSpellStage(player: ScriptedPlayer): Promise<void> {
  await player.page.setViewportSize({ width: 1.2 * CELL.width, height: 1.2 * CELL.height });
  await player.page.evaluate(
    (far) => Object.assign(window.__game.renderer.camera, { far }).updateProjectionMatrix(),
    SIGHT,
  );
  // He stands behind the camera, so that the land around the stage is built.
  await player.placeAt({ x: MEADOW.x, z: MEADOW.z - 20 });
  await setHour(player, HOURS.day);
}

export const spellSheets: Station = async (fileFor) => {
  const wanted = new RegExp(process.env.SPELLS ?? '');
  const active = abilityList.filter((def) => !def.passive && !def.hiddenFromPlayer);
  const chosen = active.filter((def) => wanted.test(`${def.class} ${def.id}`));
  const byClass = PLAYER_CLASSES.map((cls) => chosen.filter((def) => def.class === cls));
  const player = await ScriptedPlayer.visit({ query: 'gfx=low' });
  try {
    await prepareSpellStage(await player.enter('mage'));
    for (const defs of byClass)
      for (let from = 0; from < defs.length; from += PAGE)
        await drawSpellSheet(
          player,
          defs.slice(from, from + PAGE),
          fileFor(`spells-${defs[0].class}-${1 + from / PAGE}`),
        );
    await setHour(player, HOURS.night);
    const samples = byClass.flatMap((defs) => defs.filter((_, k) => k === 0 || k === defs.length - 1));
    if (samples.length > 0) await drawSpellSheet(player, samples, fileFor('spells-night'));
  } finally {
    for (const fault of new Set(player.faults)) console.warn(fault);
    await player.leave();
  }
};
