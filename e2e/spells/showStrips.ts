// The great shows at six moments each, really cast on a slope, by day and by night: `npm run look shows`.
// `SHOWS=meteor|sentence` and `HOURS=day` draw only some.
import { writeFileSync } from 'node:fs';
import type { KnownAbility } from '../../src/game/content/abilities/ability';
import { abilityDefs } from '../../src/game/content/abilities/abilityDefs';
import { buildAbilityAtRank } from '../../src/game/content/abilities/known';
import type { PlayerClass } from '../../src/game/content/shared/constants';
import { DRAWING_CALLS, ScriptedPlayer } from '../player';
import type { Station } from '../stations';
import { SHOW_SCENES, type ShowScene } from './showScenes';

/** It rises by a yard in four. */
const HILLSIDE = { x: -44, z: 97 };
/** Yards. What lies beyond takes software longer to draw than all the shows. */
const SIGHT = 80;
const CELL = { width: 400, height: 280 };
const HOURS = { day: 0.42, night: 0.94 };
/** What only the player himself is shown needs him as the caster; he is a warlock. */
const PLAYED_BY_HIMSELF: PlayerClass[] = ['warlock', 'druid'];

/** Whatever he holds or has just cast. */
function alwaysReady(abilityId: string): KnownAbility {
  const known = buildAbilityAtRank(abilityDefs[abilityId], 20);
  return { ...known, def: { ...known.def, requiresShield: false }, cost: 0, cooldown: 0 };
}

async function drawStrips(player: ScriptedPlayer, cls: PlayerClass, scenes: ShowScene[]): Promise<Buffer> {
  const abilities = Object.fromEntries(
    scenes.flatMap(({ steps }) => steps.flatMap(({ cast }) => (cast ? [[cast, alwaysReady(cast)]] : []))),
  );
  const picture = await player.page.evaluate(
    async (job) => {
      const { world, renderer } = window.__game;
      const { ctx } = world;
      const { spells } = renderer.effects;
      const { width, height } = job.cell;
      const gl = renderer.webgl.getContext();
      const sheet = Object.assign(document.createElement('canvas'), {
        width: 6 * width,
        height: height * job.scenes.length,
      });
      const pen = sheet.getContext('2d');
      const wolves = [...world.entities.values()].filter(({ templateId }) => templateId === 'forest_wolf').slice(0, 3);
      if (!pen) throw new Error('No sheet to draw on');

      // The game gets its frames from here, one tick each, so that every moment is the same on any machine.
      const realFrame = window.requestAnimationFrame;
      let waiting: FrameRequestCallback[] = [];
      window.requestAnimationFrame = (callback) => waiting.push(callback);
      let now = await new Promise(realFrame);
      const frame = () => {
        const due = waiting;
        waiting = [];
        now += 50;
        for (const callback of due) callback(now);
      };
      const until = async (done: () => unknown) => {
        for (let left = 1500; left > 0 && !done(); left--) {
          frame();
          await new Promise((resolve) => setTimeout(resolve, 20));
        }
      };
      const put = (unit: (typeof wolves)[0], x: number, z: number, facing = unit.facing) => {
        Object.assign(unit.prevPos, Object.assign(unit.pos, ctx.groundPos(x, z)));
        Object.assign(unit, { facing, prevFacing: facing, fallStartY: unit.pos.y });
        ctx.rebucket(unit);
      };
      const helpers: number[] = [];
      const bring = async () => {
        const pid = world.addPlayer(job.cls, 'Caster');
        helpers.push(pid);
        const unit = world.entities.get(pid) ?? world.player;
        put(unit, job.at.x, job.at.z);
        await until(() => renderer.views.get(pid)?.group.visible && spells.showLoader.loaded.has(job.cls));
        return unit;
      };

      for (const [row, scene] of job.scenes.entries()) {
        const { gap = 6, back = 8, focus = 0.5, foes = 1, circles = 0 } = scene;
        put(world.player, job.at.x, job.at.z - 25);
        const helper = await bring();
        const caster = job.himself ? world.player : helper;
        if (job.himself) world.removePlayer(helper.id);
        const pid = caster.id;
        for (const unit of [...world.entities.values()]) if (unit.ownerId !== null) unit.despawnTimer = 0.01;
        for (const unit of [caster, ...wolves])
          Object.assign(unit, { auras: [], inCombat: false, autoAttack: false, aggroTargetId: null }).threat.clear();
        ctx.groundAoEs.length = ctx.pendingProjectiles.length = ctx.frozenOrbs.length = 0;
        world.setPlayerLevel(20, pid);
        if (job.cls === caster.templateId) world.applyTalents({ spec: scene.spec, rows: {} }, pid);
        put(caster, job.at.x, job.at.z, -Math.PI / 2);
        for (const [k, wolf] of wolves.entries())
          put(wolf, job.at.x - gap - (k < foes ? 2 * k : 70), job.at.z + [0, 4, -3][k], Math.PI / 2);
        const foeAt = { x: job.at.x - gap, z: job.at.z };
        spells.fx.clear();
        spells.director.shows?.clear();

        let runs = false;
        const first = Math.min(-0.5, ...scene.steps.map(({ at }) => at));
        for (let tick = Math.round(20 * first), shot = 0; shot < 6; tick++) {
          for (const step of scene.steps.filter(({ at }) => Math.round(20 * at) === tick)) {
            const bearer = step.on === 'foe' ? wolves[0] : caster;
            runs ||= step.runs ?? false;
            bearer.auras = bearer.auras.filter(({ id }) => id !== (step.ends ?? step.aura?.id));
            const lasting = { name: '', duration: 30, remaining: 30, school: 'shadow', sourceId: pid } as const;
            if (step.aura) bearer.auras.push({ ...lasting, value: job.at.x - 2, value3: job.at.z - 2, ...step.aura });
            const known = job.abilities[step.cast ?? ''];
            if (!known) continue;
            ctx.players.get(pid)?.known.unshift(known);
            caster.cooldowns.clear();
            Object.assign(caster, {
              targetId: step.on === 'self' ? pid : wolves[0].id,
              gcdRemaining: 0,
              hitBonus: 1,
              hp: caster.maxHp / 2,
            });
            if (known.def.targetMode) world.castAbilityAt(known.def.id, step.on === 'self' ? caster.pos : foeAt, pid);
            else world.castAbility(known.def.id, pid);
            caster.autoAttack = false;
          }
          // An aura that comes or goes works his numbers out anew, and a miss would leave the strip empty.
          caster.hitBonus = 1;
          // Far from their den they would turn for home, and nothing would touch them.
          for (const wolf of wolves)
            Object.assign(wolf, {
              hp: 5000,
              maxHp: 9000,
              swingTimer: 9,
              moveSpeed: 0,
              spawnPos: { ...wolf.pos },
              leashAnchor: null,
              aiState: 'idle',
            });
          if (runs) put(caster, caster.pos.x + 0.49, caster.pos.z, Math.PI / 2);
          const middle = ctx.groundPos(focus === 0 ? caster.pos.x : job.at.x - focus * gap, job.at.z);
          const angle = circles * shot;
          renderer.editorCam = {
            pos: {
              x: middle.x - back * Math.sin(angle),
              y: middle.y + 1 + 0.5 * back,
              z: middle.z - back * Math.cos(angle),
            },
            target: { ...middle, y: middle.y + 1 + 0.1 * back },
          };
          const shoots = tick + 1 >= Math.round(20 * scene.moments[shot]);
          if (shoots) for (const call of job.calls) Reflect.deleteProperty(gl, call);
          frame();
          // Bodies that were summoned are fetched meanwhile.
          if ([...renderer.views.values()].some(({ group }) => !group.visible))
            await new Promise((resolve) => setTimeout(resolve, 20));
          if (!shoots) continue;
          const streaks = document.querySelector<HTMLCanvasElement>('.travel-speed[style*="block"]');
          for (const layer of [renderer.webgl.domElement, streaks])
            if (layer) pen.drawImage(layer, shot * width, row * height, width - 2, height - 2);
          for (const call of job.calls) Reflect.set(gl, call, () => {});
          Object.assign(pen, { font: 'bold 15px sans-serif', fillStyle: '#fff', lineWidth: 4 });
          const caption = `${shot === 0 ? `${scene.name}  ` : ''}${scene.moments[shot]} s`;
          for (const write of ['strokeText', 'fillText'] as const)
            pen[write](caption, shot * width + 6, row * height + 18);
          shot++;
        }
        for (const id of helpers.splice(0)) if (world.entities.has(id)) world.removePlayer(id);
      }
      window.requestAnimationFrame = realFrame;
      for (const callback of waiting) realFrame(callback);
      return sheet.toDataURL();
    },
    {
      cls,
      scenes,
      abilities: abilities as Record<string, KnownAbility>,
      himself: PLAYED_BY_HIMSELF.includes(cls),
      at: HILLSIDE,
      cell: CELL,
      calls: DRAWING_CALLS,
    },
  );
  return Buffer.from(picture.slice(picture.indexOf(',') + 1), 'base64');
}

const STRIPS_A_SHEET = 5;

export const showStrips: Station = async (fileFor) => {
  const wanted = new RegExp(process.env.SHOWS ?? '');
  const player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=medium' });
  try {
    await player.enterAs({ cls: 'warlock', level: 20, at: HILLSIDE });
    await player.page.setViewportSize({ width: 1.3 * CELL.width, height: 1.3 * CELL.height });
    await player.page.evaluate(
      (far) => Object.assign(window.__game.renderer.camera, { far }).updateProjectionMatrix(),
      SIGHT,
    );
    await player.wait(2);
    for (const [hour, phase] of Object.entries(HOURS).filter(([name]) => (process.env.HOURS ?? name) === name)) {
      await player.page.evaluate((fixed) => window.__game.fixDayPhase(fixed), phase);
      for (const [cls, all] of Object.entries(SHOW_SCENES) as [PlayerClass, ShowScene[]][]) {
        const scenes = all.filter(({ name }) => wanted.test(`${cls} ${name}`));
        for (let from = 0; from < scenes.length; from += STRIPS_A_SHEET) {
          const sheet = await drawStrips(player, cls, scenes.slice(from, from + STRIPS_A_SHEET));
          writeFileSync(fileFor(`shows-${cls}-${1 + from / STRIPS_A_SHEET}-${hour}`), sheet);
        }
      }
    }
  } finally {
    for (const fault of new Set(player.faults)) console.warn(fault);
    await player.leave();
  }
};
