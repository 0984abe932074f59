// The tour's look at fights, names and dying. Frames are handed out one by one, so each moment is the same on any machine.
import { writeFileSync } from 'node:fs';
import type { PlayerClass } from '../../src/game/content/shared/constants';
import { DRAWING_CALLS, ScriptedPlayer, type VisitOptions } from '../player';
import type { Station } from '../stations';

declare global {
  interface Window {
    /** Runs the game's frames for that many seconds, or until `done`; with `drawn` the last of them is really drawn. */
    __crank(seconds: number, drawn?: boolean, done?: () => unknown): void;
  }
}

type Shoot = (picture: string) => Promise<void>;
const DESK: VisitOptions = { width: 1280, height: 720, query: 'gfx=medium' };
const WOLF_RUN = { x: -10, z: 46 };

async function takeOverFrames({ page }: ScriptedPlayer): Promise<void> {
  await page.evaluate(async (calls) => {
    const FRAME_MS = 1000 / 60;
    const gl = window.__game.renderer.webgl.getContext();
    const realFrame = window.requestAnimationFrame;
    const waiting: FrameRequestCallback[] = [];
    window.requestAnimationFrame = (callback) => waiting.push(callback);
    let now = await new Promise(realFrame);
    await new Promise(realFrame);
    window.__crank = (seconds, drawn = false, done) => {
      for (let left = Math.round((seconds * 1000) / FRAME_MS); left > 0 && !done?.(); left--) {
        if (drawn && left === 1) for (const call of calls) Reflect.deleteProperty(gl, call);
        now += FRAME_MS;
        for (const callback of waiting.splice(0)) callback(now);
      }
      for (const call of calls) Reflect.set(gl, call, () => {});
    };
  }, DRAWING_CALLS);
}

function cranked(
  playerClass: PlayerClass,
  play: (player: ScriptedPlayer, shoot: Shoot, fileFor: (picture: string) => string) => Promise<void>,
): Station {
  return async (fileFor) => {
    const player = await ScriptedPlayer.visit(DESK);
    try {
      await player.enter(playerClass);
      await player.page.evaluate(() => window.__game.fixDayPhase(0.45));
      const shoot: Shoot = async (picture) => {
        await player.page.evaluate(() => {
          window.__crank(1 / 60, true);
          // Numbers rise by the wall's clock, and would be gone before the picture is taken.
          for (const number of document.querySelectorAll('.fct'))
            for (const rise of number.getAnimations()) Object.assign(rise, { playbackRate: 0, currentTime: 200 });
        });
        await player.page.screenshot({ path: fileFor(picture) });
      };
      await play(player, shoot, fileFor);
      for (const fault of new Set(player.faults)) console.warn(fault);
    } finally {
      await player.leave();
    }
  };
}

/** Of all wolves, so many come at the player from straight ahead; the others leave. Nobody will die of it. */
async function setWolvesOn(player: ScriptedPlayer, count: number): Promise<void> {
  await player.page.evaluate((wanted) => {
    const { world } = window.__game;
    const { ctx, player: hero } = world;
    const pack = [...world.entities.values()].filter(({ templateId }) => templateId === 'forest_wolf');
    for (const { id } of pack.splice(4)) ctx.dropEntity(id);
    for (const [index, wolf] of pack.entries()) {
      const pos = ctx.groundPos(hero.pos.x, hero.pos.z + (index < wanted ? 7 : 70));
      Object.assign(wolf, { pos, prevPos: { ...pos }, spawnPos: { ...pos }, hp: 300, maxHp: 300, wanderTarget: null });
      const comes = index < wanted;
      wolf.threat.clear();
      if (comes) wolf.threat.set(hero.id, 1);
      Object.assign(wolf, {
        aiState: comes ? 'chase' : 'idle',
        inCombat: comes,
        aggroTargetId: comes ? hero.id : null,
        leashAnchor: null,
      });
      ctx.rebucket(wolf);
    }
    Object.assign(hero, { hp: 900, maxHp: 900, targetId: pack[0].id, hitBonus: 1, dodgeChance: 0 });
    window.__crank(4);
  }, count);
}

/** One blow from the side, twenty pictures a second. Each says the health that is shown for the victim. */
async function drawStrip({ page }: ScriptedPlayer, striker: 'hero' | 'wolf', file: string): Promise<void> {
  const picture = await page.evaluate((who) => {
    const { world, renderer } = window.__game;
    const hero = renderer.views.get(world.playerId);
    const wolf = renderer.views.get(world.player.targetId ?? -1);
    const [columns, width, height] = [4, 480, 330];
    const sheet = Object.assign(document.createElement('canvas'), { width: columns * width, height: 3 * height });
    const pen = sheet.getContext('2d');
    if (!hero || !wolf || !pen) throw new Error('No stage for the strip');
    const [attacker, victim] = who === 'hero' ? [hero, wolf] : [wolf, hero];
    const [a, b] = [hero.group.position, wolf.group.position];
    const middle = a
      .clone()
      .lerp(b, 0.55)
      .setY(a.y + 1.05);
    const side = b.clone().sub(a).setY(0).setLength(3.3);
    renderer.editorCam = { pos: { x: middle.x - side.z, y: middle.y + 0.5, z: middle.z + side.x }, target: middle };
    world.player.autoAttack = false;
    wolf.entity.swingTimer = 9;
    window.__crank(1.2);
    attacker.entity.swingTimer = 0;
    world.player.autoAttack = who === 'hero';
    window.__crank(1, false, () => attacker.visual?.animator.strikeShare !== null);
    Object.assign(pen, { font: 'bold 18px sans-serif', fillStyle: '#fff', lineWidth: 4 });
    for (let cell = 0; cell < 3 * columns; cell++) {
      window.__crank(0.05, true);
      const [x, y] = [(cell % columns) * width, Math.floor(cell / columns) * height];
      const { domElement: view } = renderer.webgl;
      const cut = (view.height * width) / height;
      pen.drawImage(view, (view.width - cut) / 2, 0, cut, view.height, x, y, width - 2, height - 2);
      for (const write of ['strokeText', 'fillText'] as const)
        pen[write](`${(0.05 * (cell + 1)).toFixed(2)} s · health ${victim.health}`, x + 8, y + 22);
    }
    renderer.editorCam = null;
    return sheet.toDataURL();
  }, striker);
  writeFileSync(file, Buffer.from(picture.slice(picture.indexOf(',') + 1), 'base64'));
}

async function meetWolf(player: ScriptedPlayer): Promise<void> {
  await player.placeAt(WOLF_RUN);
  await player.wait(2);
  await takeOverFrames(player);
  await setWolvesOn(player, 1);
}

/** On to the next blow of the player's, and a little past its landing. */
async function strike({ page }: ScriptedPlayer): Promise<void> {
  await page.evaluate(() => {
    const { world, renderer } = window.__game;
    const animator = renderer.views.get(world.playerId)?.visual?.animator;
    Object.assign(world.player, { autoAttack: true, swingTimer: 0.9 });
    window.__crank(0.8);
    window.__crank(3, false, () => (animator?.strikeShare ?? 0) > 0.48);
  });
}

export const fightStations: Record<string, Station> = {
  melee: cranked('warrior', async (player, shoot, fileFor) => {
    await meetWolf(player);
    await shoot('melee-guard');
    await strike(player);
    await shoot('melee-blow');
    await drawStrip(player, 'hero', fileFor('strip-warrior'));
    await drawStrip(player, 'wolf', fileFor('strip-wolf'));
    await setWolvesOn(player, 4);
    await shoot('melee-pack');
    await player.page.evaluate(() => {
      const { ctx, player: hero } = window.__game.world;
      ctx.emit({ type: 'levelup', level: 2, pid: hero.id });
      window.__crank(0.6);
    });
    await shoot('level');
  }),

  rogue: cranked('rogue', async (player, _shoot, fileFor) => {
    await meetWolf(player);
    await drawStrip(player, 'hero', fileFor('strip-rogue'));
  }),

  caster: cranked('mage', async (player, shoot) => {
    await meetWolf(player);
    await player.page.evaluate(() => {
      const { world, input } = window.__game;
      world.castAbility('fireball');
      window.__crank(5, false, () => !world.player.castingAbility);
      world.player.autoAttack = false;
      input.camYaw -= 0.9;
      window.__crank(1.1);
    });
    await shoot('caster-guard');
    await player.page.evaluate(() => {
      const { world, input } = window.__game;
      input.camYaw = 0;
      Object.assign(world.entities.get(world.player.targetId ?? -1) ?? {}, { hp: 1 });
      world.player.autoAttack = true;
      window.__crank(4);
      input.autorun = true;
      window.__crank(0.35);
      input.autorun = false;
      window.__crank(1);
    });
    await shoot('corpse');
  }),

  dying: cranked('hunter', async (player, shoot) => {
    const { page } = player;
    await meetWolf(player);
    await page.evaluate(() => {
      const { world, input } = window.__game;
      world.player.hp = 1;
      world.player.facing = world.player.prevFacing = Math.PI;
      input.camDist = 3;
      window.__crank(20, false, () => world.player.dead);
      window.__crank(1.8);
    });
    await shoot('dead');
    await page.evaluate(async () => {
      window.__game.input.camDist = 7.5;
      window.__game.world.releaseSpirit();
      // The spirit's see-through look is compiled between frames.
      for (let turn = 0; turn < 10; turn++) {
        window.__crank(0.2);
        await new Promise((resolve) => setTimeout(resolve, 100));
      }
    });
    await shoot('spirit');
  }),

  names: cranked('mage', async (player, shoot) => {
    const { page } = player;
    const start = await player.me();
    const views = [
      { name: 'names-1280', at: start, facing: start.facing, size: [1280, 720] },
      { name: 'names-1920', at: start, facing: start.facing, size: [1920, 1080] },
      { name: 'names-844', at: start, facing: start.facing, size: [844, 390] },
      { name: 'names-square', at: { x: 4, z: 3 }, facing: 0, size: [1280, 720] },
      { name: 'names-armoury', at: { x: 12, z: -14 }, facing: 0, size: [1280, 720] },
      { name: 'names-far', at: { x: -8, z: 34 }, facing: 0.2, size: [1280, 720] },
    ];
    await player.wait(1);
    await takeOverFrames(player);
    for (const { name, at, facing, size } of views) {
      await page.setViewportSize({ width: size[0], height: size[1] });
      await page.evaluate(
        async (view) => {
          const { world, input } = window.__game;
          Object.assign(world.player.prevPos, Object.assign(world.player.pos, world.ctx.groundPos(view.x, view.z)));
          world.player.facing = world.player.prevFacing = view.facing;
          world.ctx.rebucket(world.player);
          for (let turn = 0; turn < 5; turn++) {
            window.__crank(0.3);
            input.camYaw = view.facing;
            await new Promise((resolve) => setTimeout(resolve, 100));
          }
        },
        { x: at.x, z: at.z, facing },
      );
      await shoot(name);
    }
  }),
};
