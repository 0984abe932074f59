// Abilities at four moments each, really cast in the running game: gathering, flight, impact, and what stays.
import { writeFileSync } from 'node:fs';
import type { KnownAbility } from '../src/game/content/abilities/ability';
import { abilityList } from '../src/game/content/abilities/abilityDefs';
import { buildAbilityAtRank } from '../src/game/content/abilities/known';
import type { PlayerClass } from '../src/game/content/shared/constants';
import { DRAWING_CALLS, type ScriptedPlayer } from './player';

const FIRST_ZONE_LEVELS = 8;
/** A meadow on a slope, so that a ring which cuts into the ground shows. */
const MEADOW = { x: 5, z: -43 };

/** Ready at once and for anyone: the sheet is about looks, not about who may cast what when. */
function unconditional(known: KnownAbility): KnownAbility {
  const conditions = /^requires(?!Target$)|Cost$|^minRange$|^actionReplacement$|^targetsDead$|^partyOnlyTarget$/;
  const def = Object.fromEntries(Object.entries(known.def).filter(([field]) => !conditions.test(field)));
  return { ...known, def: def as KnownAbility['def'], cost: 0, cooldown: 0, castTime: Math.min(known.castTime, 1) };
}

export function firstZoneAbilities(playerClass: PlayerClass): string[] {
  return abilityList
    .filter(
      (def) =>
        def.class === playerClass && def.learnLevel <= FIRST_ZONE_LEVELS && !def.passive && !def.hiddenFromPlayer,
    )
    .map(({ id }) => id);
}

/** The player stands behind the camera, so that the land around the stage is built. */
export async function prepareSpellStage(player: ScriptedPlayer): Promise<void> {
  await player.page.setViewportSize({ width: 450, height: 300 });
  await player.placeAt({ x: MEADOW.x, z: MEADOW.z - 14 });
  await player.wait(2);
}

export async function drawSpellSheet(player: ScriptedPlayer, abilityIds: string[], file: string): Promise<void> {
  const abilities = abilityList
    .filter(({ id }) => abilityIds.includes(id))
    .map((def) => unconditional(buildAbilityAtRank(def, FIRST_ZONE_LEVELS)));
  const wolfId = await player.find('forest_wolf');
  const picture = await player.page.evaluate(
    async (job) => {
      const { world, renderer } = window.__game;
      const { ctx } = world;
      const gl = renderer.webgl.getContext();
      const [width, height] = [300, 200];
      const sheet = Object.assign(document.createElement('canvas'), {
        width: 8 * width,
        height: height * Math.ceil(job.abilities.length / 2),
      });
      const pen = sheet.getContext('2d');
      const wolf = world.entities.get(job.wolfId);
      if (!pen || !wolf) throw new Error('No stage for the sheet');

      // The game gets its frames from here, one tick each, so that every moment is the same on any machine.
      const realFrame = window.requestAnimationFrame;
      let waiting: FrameRequestCallback[] = [];
      window.requestAnimationFrame = (callback) => waiting.push(callback);
      let now = await new Promise(realFrame);
      let wolfAt = job.at;
      const put = (unit: typeof wolf, { x, z }: typeof wolfAt, facing: number) => {
        Object.assign(unit.prevPos, Object.assign(unit.pos, ctx.groundPos(x, z)));
        unit.facing = unit.prevFacing = facing;
        unit.fallStartY = unit.pos.y;
        ctx.rebucket(unit);
      };
      const step = (ticks: number, going: () => unknown = () => true) => {
        for (let left = ticks; left > 0 && going(); left--) {
          put(
            Object.assign(wolf, { hp: 5000, maxHp: 9000, swingTimer: 9, moveSpeed: 0, hostile: true }),
            wolfAt,
            Math.PI / 2,
          );
          // Far from its den it would turn for home, and nothing would touch it.
          Object.assign(wolf, { spawnPos: { ...wolf.pos }, leashAnchor: null, aiState: 'idle' });
          const due = waiting;
          waiting = [];
          now += 50;
          for (const callback of due) callback(now);
        }
      };
      const shoot = (cell: number) => {
        for (const call of job.calls) Reflect.deleteProperty(gl, call);
        step(1);
        pen.drawImage(
          renderer.webgl.domElement,
          (cell % 8) * width,
          Math.floor(cell / 8) * height,
          width - (cell % 4 === 3 ? 6 : 1),
          height - 2,
        );
        for (const call of job.calls) Reflect.set(gl, call, () => {});
      };

      for (const [row, known] of job.abilities.entries()) {
        const { def } = known;
        const pid = world.addPlayer(def.class, 'Caster');
        const caster = world.entities.get(pid) ?? wolf;
        world.setPlayerLevel(20, pid);
        const hostile = def.requiresTarget && def.targetType !== 'friendly';
        const gap = def.range > 8 && (hostile || def.targetMode) ? 7.5 : 2.6;
        const middle = ctx.groundPos(job.at.x - (hostile || def.targetMode ? gap / 2 : 0.5), job.at.z);
        const back = def.effects.some((effect) => 'radius' in effect) ? 9 : 2.5 + 0.42 * gap;
        wolfAt = { x: job.at.x - gap, z: job.at.z };
        put(caster, job.at, -Math.PI / 2);
        renderer.editorCam = {
          pos: { x: middle.x, y: middle.y + 0.75 * back, z: middle.z - back },
          target: { ...middle, y: middle.y + 1.2 },
        };
        while (!renderer.views.get(pid)?.group.visible) {
          step(1);
          await new Promise((resolve) => setTimeout(resolve, 20));
        }
        wolf.auras.length = ctx.groundAoEs.length = ctx.pendingProjectiles.length = 0;
        step(6);
        renderer.effects.spells.fx.clear();
        renderer.effects.spells.fx.stats.clear();
        ctx.players.get(pid)?.known.unshift(known);
        Object.assign(caster, { targetId: hostile ? wolf.id : pid, comboPoints: 5, hp: caster.maxHp / 2, hitBonus: 1 });
        if (def.targetMode) world.castAbilityAt(def.id, wolfAt, pid);
        else world.castAbility(def.id, pid);
        caster.autoAttack = def.onNextSwing ?? false;

        step(1);
        // What the rules refuse for want of a curse or a soul is shown by its cue alone.
        if (!caster.castingAbility && !renderer.effects.spells.fx.stats.has(def.id)) {
          const cue = { sourceId: pid, targetId: hostile ? wolf.id : pid, school: def.school, ability: def.id };
          ctx.emit({ type: 'spellfx', fx: def.projectileFx ?? 'selfCast', ...cue });
        }
        step(def.channel ? 11 : known.castTime > 0 ? 14 : 0);
        shoot(4 * row);
        step(def.channel ? 6 : 20, () => caster.castingAbility);
        const flies = ctx.pendingProjectiles.length > 0;
        step(flies ? (known.castTime > 0 ? 1 : 0) : 2);
        shoot(4 * row + 1);
        step(20, () => ctx.pendingProjectiles.length);
        step(flies ? 2 : 3);
        shoot(4 * row + 2);
        step(9);
        shoot(4 * row + 3);
        Object.assign(pen, { font: 'bold 18px sans-serif', fillStyle: '#fff', lineWidth: 4 });
        for (const write of ['strokeText', 'fillText'] as const)
          pen[write](def.id, (row % 2) * 4 * width + 6, Math.floor(row / 2) * height + 20);
        world.removePlayer(pid);
      }
      window.requestAnimationFrame = realFrame;
      for (const callback of waiting) realFrame(callback);
      return sheet.toDataURL();
    },
    { abilities, wolfId, at: MEADOW, calls: DRAWING_CALLS },
  );
  writeFileSync(file, Buffer.from(picture.slice(picture.indexOf(',') + 1), 'base64'));
}
