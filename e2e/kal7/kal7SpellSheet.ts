// KAL7's skills and ultimates at four moments each, as their events show them: `npm run look kal7Spells`, of which
// `SPELLS='_2'` draws only one class.
import { writeFileSync } from 'node:fs';
import { kal7MapPlacements } from '../../src/game/content/kal7/arc/placement';
import { kal7Classes, kal7CombatProfile } from '../../src/game/content/kal7/classes';
import { kal7SkillAbilityId, kal7UltimateAbilityId } from '../../src/game/content/kal7/skills/skillAbilities';
import { kal7ClassSkills } from '../../src/game/content/kal7/skills/skills';
import { kal7ArmorMask, kal7VisualClasses } from '../../src/game/content/kal7/visuals';
import { DRAWING_CALLS, ScriptedPlayer } from '../player';
import type { Station } from '../stations';

const CELL = { width: 300, height: 210 };
/** The first village's square, where nothing grows. */
const SQUARE = kal7MapPlacements[0].hub;
/** Seconds after the cast. */
const MOMENTS = [0.3, 0.6, 0.9, 1.4];
const RANK = 4;
const ALL_SLOTS = [1, 5, 6, 7, 8];

interface Take {
  id: string;
  name: string;
  /** Milliseconds until its first impact; of an ultimate, all of them. */
  impacts: readonly number[];
  aimed: boolean;
}

const takesOf = (classId: number): Take[] => [
  ...kal7ClassSkills(classId).map((skill) => ({
    id: kal7SkillAbilityId(skill.skillId),
    name: skill.displayName,
    impacts: [0.4 * Math.min(1500, skill.attackAnimationMs)],
    aimed: skill.requiresTarget,
  })),
  {
    id: kal7UltimateAbilityId(classId),
    name: kal7Classes[classId - 1].ultimateDisplayName,
    impacts: kal7CombatProfile(classId).ultimate.impactOffsetMs,
    aimed: true,
  },
];

export const kal7SpellSheets: Station = async (fileFor) => {
  const player = await ScriptedPlayer.visit({ query: 'profile=kal7-gameplay-port&gfx=low' });
  try {
    await drawKal7Spells(await player.enter(), fileFor);
  } finally {
    for (const fault of new Set(player.faults)) console.warn(fault);
    await player.leave();
  }
};

export async function drawKal7Spells(player: ScriptedPlayer, fileFor: Parameters<Station>[0]): Promise<void> {
  const wanted = new RegExp(process.env.SPELLS ?? '');
  await player.page.setViewportSize({ width: 1.2 * CELL.width, height: 1.2 * CELL.height });
  await player.placeAt(SQUARE);
  await player.page.evaluate(() => {
    window.__game.fixDayPhase(0.45);
    Object.assign(window.__game.renderer.camera, { far: 60 }).updateProjectionMatrix();
  });
  await player.wait(1);
  for (const { classId } of kal7Classes) {
    const takes = takesOf(classId).filter(({ id }) => wanted.test(id));
    if (takes.length === 0) continue;
    const { visualClass, weaponItemIds } = kal7VisualClasses[classId];
    const picture = await player.page.evaluate(
      async ({ takes, at, cell, calls, moments, dress, gap }) => {
        const { world, renderer } = window.__game;
        const { ctx, player: caster } = world;
        const gl = renderer.webgl.getContext();
        const { width, height } = cell;
        const sheet = Object.assign(document.createElement('canvas'), {
          width: 8 * width,
          height: height * Math.ceil(takes.length / 2),
        });
        const pen = sheet.getContext('2d');
        const [foe, ...pack] = [...world.entities.values()].filter(({ kind }) => kind === 'mob');
        if (!pen || !foe) throw new Error('No stage for the sheet');
        for (const { id } of pack) ctx.dropEntity(id);
        Object.assign(caster, dress);
        const put = (unit: typeof foe, x: number, z: number, facing: number) => {
          Object.assign(unit.prevPos, Object.assign(unit.pos, ctx.groundPos(x, z)));
          unit.facing = unit.prevFacing = facing;
          ctx.rebucket(unit);
        };
        const realFrame = window.requestAnimationFrame;
        let waiting: FrameRequestCallback[] = [];
        window.requestAnimationFrame = (callback) => waiting.push(callback);
        let now = await new Promise(realFrame);
        const step = (ticks: number) => {
          for (let left = ticks; left > 0; left--) {
            put(caster, at.x, at.z, -Math.PI / 2);
            put(foe, at.x - gap, at.z, Math.PI / 2);
            Object.assign(foe, { hp: 9000, maxHp: 9000, aiState: 'idle', hostile: true, spawnPos: { ...foe.pos } });
            const due = waiting;
            waiting = [];
            now += 50;
            for (const callback of due) callback(now);
          }
        };
        const middle = ctx.groundPos(at.x - gap / 2, at.z);
        const back = 5.2 + 0.3 * gap;
        renderer.editorCam = {
          pos: { x: middle.x, y: middle.y + 0.55 * back, z: middle.z - back },
          target: { ...middle, y: middle.y + 1.3 },
        };
        for (let left = 200; left > 0; left--) {
          step(1);
          await new Promise((resolve) => setTimeout(resolve, 10));
        }
        const both = { sourceId: caster.id, targetId: foe.id };
        for (const [row, { id, name, impacts, aimed }] of takes.entries()) {
          step(30);
          renderer.effects.spells.fx.clear();
          const ultimate = id.includes('ultimate');
          const targetId = aimed ? foe.id : caster.id;
          if (ultimate)
            ctx.emit({
              type: 'kal7AttackStart',
              ...both,
              action: 'ultimate',
              pose: 'weapon',
              durationMs: Math.max(...impacts) + 200,
            });
          else
            ctx.emit({
              type: 'spellfx',
              sourceId: caster.id,
              targetId,
              school: 'physical',
              fx: 'selfCast',
              skill: id,
              impactDelayMs: impacts[0],
            });
          let ticks = 0;
          for (const [moment, seconds] of moments.entries()) {
            for (; ticks < Math.round(20 * seconds) - 1; ticks++) {
              for (const impact of impacts)
                if (aimed && ticks === Math.round(impact / 50))
                  ctx.emit({
                    type: 'damage',
                    ...both,
                    amount: 1200,
                    school: 'physical',
                    kind: 'hit',
                    crit: false,
                    ability: name,
                    attackAnimationStarted: true,
                  } as never);
              step(1);
            }
            for (const call of calls) Reflect.deleteProperty(gl, call);
            step(1);
            ticks++;
            const column = (row % 2) * 4 + moment;
            pen.drawImage(
              renderer.webgl.domElement,
              column * width,
              Math.floor(row / 2) * height,
              width - (moment === 3 ? 6 : 1),
              height - 2,
            );
            for (const call of calls) Reflect.set(gl, call, () => {});
          }
          Object.assign(pen, { font: 'bold 18px sans-serif', fillStyle: '#fff', lineWidth: 4 });
          for (const write of ['strokeText', 'fillText'] as const)
            pen[write](id, (row % 2) * 4 * width + 6, Math.floor(row / 2) * height + 20);
        }
        window.requestAnimationFrame = realFrame;
        for (const callback of waiting) realFrame(callback);
        return sheet.toDataURL();
      },
      {
        takes,
        at: { x: SQUARE.x, z: SQUARE.z },
        cell: CELL,
        calls: DRAWING_CALLS,
        moments: MOMENTS,
        gap: [2.6, 6.5, 5.5, 8, 3][classId - 1],
        dress: {
          templateId: visualClass,
          kal7VisualClassId: String(classId),
          kal7VisualArmorMask: kal7ArmorMask(classId, ALL_SLOTS, RANK),
          mainhandItemId: weaponItemIds[RANK - 1],
        },
      },
    );
    writeFileSync(fileFor(`kal7-spells-${classId}`), Buffer.from(picture.slice(picture.indexOf(',') + 1), 'base64'));
  }
}
