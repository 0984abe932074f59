// The places of the contests, each from where one starts and from its middle, with a match going on where that shows
// something: wards, runes and a carried flag on the field, familiars in the maze, the ring of a Fiesta.
import { arenaOrigin } from '../../src/game/content/contests/arenas';
import { battlegroundOrigin } from '../../src/game/content/contests/battleground';
import { bgFieldTeams } from '../../src/game/content/contests/field/places';
import type { PlayerClass } from '../../src/game/content/shared/constants';
import type { Point } from '../../src/game/content/shared/geometry';
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';
import { playFiesta, queueForFiesta } from './fiestaByKeys';

const OTHERS: PlayerClass[] = ['priest', 'hunter', 'mage', 'rogue', 'druid', 'shaman', 'paladin', 'warlock', 'warrior'];

/** Company for the player, ready to queue with him. */
export function gather(player: ScriptedPlayer, classes: readonly PlayerClass[]): Promise<void> {
  return player.page.evaluate((others) => {
    const { sim } = window.__game;
    sim.setPlayerLevel(20);
    window.contenders = others.map((cls, k) => {
      const pid = sim.addPlayer(cls, `Contender${k}`);
      sim.setPlayerLevel(20, pid);
      return sim.seat(pid);
    });
  }, classes);
}

/** The ground has come, the hall stands, and the camera is where a player has it. */
async function look(player: ScriptedPlayer, at: Point, facing: number): Promise<void> {
  await player.placeAt(at, facing);
  await player.page.evaluate(() => window.__game.renderer.scenery.interiors.ready);
  await player.wait(1);
}

type Shoot = (picture: string) => Promise<void>;

/** He takes the other team's banner by its key, is put before his own, and brings it home. */
async function captureFlag(player: ScriptedPlayer, onField: (at: Point) => Point, shoot: Shoot): Promise<void> {
  const { page } = player;
  const mine = await page.evaluate(() => window.__game.sim.bgInfo?.match?.myTeam ?? 0);
  const [{ flag: home }, { flag: theirs }] = mine === 0 ? bgFieldTeams : [bgFieldTeams[1], bgFieldTeams[0]];
  const inward = -Math.sign(home.z);
  await look(player, onField({ x: theirs.x, z: theirs.z + inward }), 0);
  await page.keyboard.press('Shift+KeyF');
  await player.until((team) => window.__game.sim.bgInfo?.match?.flags[team].state === 'carried', 1 - mine);
  await shoot('field-taken');
  await look(player, onField({ x: home.x, z: home.z + 9 * inward }), inward > 0 ? Math.PI : 0);
  await page.keyboard.down('w');
  await player.until((team) => window.__game.sim.bgInfo?.match?.scores[team] === 1, mine);
  await player.wait(0.25);
  await shoot('field-capture');
  await page.keyboard.up('w');
}

/** Ten queue up, and take what they are offered. */
export async function enterField(player: ScriptedPlayer, onOffer?: () => Promise<void>): Promise<void> {
  const { page } = player;
  await gather(player, OTHERS);
  await page.evaluate(() => {
    for (const seat of [window.__game.sim, ...window.contenders]) seat.bgQueueJoin();
  });
  // No offer is made before the ground has come.
  await player.until(() => window.__game.sim.bgInfo?.proposal, undefined, 60);
  await page.waitForSelector('#bg-proposal-popup');
  await onOffer?.();
  await page.evaluate(() => {
    for (const seat of [window.__game.sim, ...window.contenders]) seat.bgRespond(true);
  });
  await player.until(() => window.__game.sim.bgInfo?.match);
  await player.revealed();
}

async function fightOnField(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  const { page } = player;
  await enterField(player, () => shoot('field-offer'));
  await page.evaluate(() => window.__game.renderer.scenery.interiors.ready);
  await shoot('field-countdown');
  await player.until(() => window.__game.sim.bgInfo?.match?.state === 'active', undefined, 30);

  const origin = battlegroundOrigin(0);
  const onField = ({ x, z }: Point): Point => ({ x: origin.x + x, z: origin.z + z });
  await look(player, onField({ x: 13, z: -52 }), 0.1);
  await shoot('field-rune');
  await captureFlag(player, onField, shoot);
  // One of the other team takes the player's flag and comes to meet him.
  await page.evaluate(
    ({ stands, here }) => {
      const { sim } = window.__game;
      const mine = sim.bgInfo?.match?.myTeam ?? 0;
      const thief = window.contenders.find((seat) => seat.bgInfo?.match?.myTeam !== mine);
      const put = (seat: typeof thief, { x, z }: Point) => {
        if (!seat) return;
        Object.assign(seat.player.pos, sim.ctx.groundPos(x, z));
        sim.ctx.rebucket(seat.player);
      };
      put(thief, stands[mine]);
      thief?.bgFlagAction();
      sim.tick();
      for (const [k, seat] of window.contenders.entries())
        put(seat, { x: here.x - 6 + 1.6 * k, z: here.z + 7 + (k % 3) });
      put(thief, { x: here.x + 1, z: here.z + 4 });
    },
    { stands: bgFieldTeams.map(({ flag }) => onField(flag)), here: onField({ x: -3, z: -26 }) },
  );
  await look(player, onField({ x: -3, z: -26 }), 0);
  await shoot('field-middle');
  await player.open('map-window');
  await player.wait(1);
  await shoot('field-map');
  await page.keyboard.press('m');
  await fallInBattle(player, shoot);
}

/** Two of each side are felled, the player among them; he lets go of his body, and time runs out. */
async function fallInBattle(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  const { page } = player;
  await page.evaluate(() => {
    const { sim } = window.__game;
    const seats = [sim.seat(sim.playerId), ...window.contenders];
    const mine = sim.bgInfo?.match?.myTeam ?? 0;
    const teams = [mine, 1 - mine].map((team) => seats.filter(({ bgInfo }) => bgInfo?.match?.myTeam === team));
    const strike = (striker: (typeof seats)[number], victim: (typeof seats)[number]) => {
      const { x, z } = victim.player.pos;
      Object.assign(striker.player.pos, sim.ctx.groundPos(x, z + 1.5));
      Object.assign(striker.player, { facing: Math.PI });
      victim.player.hp = 1;
      striker.targetEntity(victim.playerId);
      striker.startAutoAttack();
    };
    for (const pair of [0, 1]) {
      strike(teams[1][pair], teams[0][pair]);
      strike(teams[0][pair + 2], teams[1][pair + 2]);
    }
  });
  await player.until(() => window.__game.sim.player.dead, undefined, 20);
  await page.click('#death-panel button');
  await page.waitForSelector('#bg-respawn', { state: 'visible' });
  await player.revealed();
  await shoot('field-respawn');
  await page.evaluate(() => {
    const match = window.__game.sim.ctx.bgMatches.get(window.__game.sim.playerId);
    if (match) match.timer = 1e6;
  });
  await page.waitForSelector('#bg-scoreboard.expanded.ended');
  await player.wait(1);
  await shoot('field-board');
}

async function fightInMaze(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  const { page } = player;
  await gather(player, OTHERS.slice(0, 5));
  await page.evaluate(() => {
    for (const seat of [window.__game.sim, ...window.contenders]) seat.arenaQueueJoin('devu3');
  });
  await player.until(() => window.__game.sim.arenaInfo?.match?.devu);
  await player.revealed();
  await page.evaluate(() => window.__game.renderer.scenery.interiors.ready);
  await player.wait(1);
  await shoot('maze-spawn');
  const cat = await player.find('devu_cat');
  const { x, z } = await player.placeOf(cat);
  await look(player, { x: x + 1.5, z: z - 3 }, -0.4);
  await shoot('maze-familiar');
}

/** Two bouts, one on each floor: how they wait for it, and how they fight. */
async function fightInArenas(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  const { page } = player;
  await gather(player, OTHERS.slice(0, 3));
  for (let bout = 0; bout < 2; bout++) {
    await page.evaluate(() => {
      for (const seat of [window.__game.sim, ...window.contenders]) seat.arenaQueueJoin('2v2');
    });
    await player.until(() => window.__game.sim.arenaInfo?.match);
    await player.revealed();
    await page.evaluate(() => window.__game.renderer.scenery.interiors.ready);
    const { map, slot } = await page.evaluate(() => {
      const { sim } = window.__game;
      return { map: sim.arenaInfo?.match?.map, slot: sim.ctx.arenaMatches.get(sim.playerId)?.slot ?? 0 };
    });
    await player.wait(1);
    await shoot(`${map}-countdown`);
    await player.until(() => window.__game.sim.arenaInfo?.match?.state === 'active', undefined, 15);
    const { x, z } = arenaOrigin(slot);
    await page.evaluate(
      (centre) => {
        const { sim } = window.__game;
        for (const [index, { player: unit }] of window.contenders.entries()) {
          Object.assign(unit.pos, sim.ctx.groundPos(centre.x - 4 + 4 * index, centre.z + 5));
          sim.ctx.rebucket(unit);
        }
      },
      { x, z },
    );
    await look(player, { x, z: z - 2 }, 0);
    await page.keyboard.press('Tab');
    await player.cast('fireball');
    await player.wait(0.8);
    await shoot(`${map}-fight`);
    await page.evaluate(() => {
      const match = window.__game.sim.ctx.arenaMatches.get(window.__game.sim.playerId);
      if (match) match.timer = 1e6;
    });
    await player.until(() => !window.__game.sim.arenaInfo?.match, undefined, 15);
    await player.revealed();
  }
}

async function fiesta(player: ScriptedPlayer, shoot: Shoot): Promise<void> {
  await player.page.keyboard.press('h');
  await player.page.waitForSelector('#arena-window [data-bracket=fiesta]');
  await player.wait(0.5);
  await shoot('panel');
  await player.page.keyboard.press('h');
  await queueForFiesta(player);
  await player.until(() => window.__game.sim.arenaInfo?.match?.state === 'active', undefined, 40);
  await player.revealed();
  await playFiesta(player, 'fireball', (moment) => shoot(`fiesta-${moment}`));
  await player.wait(1);
  await shoot('fiesta-result');
}

const scenes = { field: fightOnField, maze: fightInMaze, arenas: fightInArenas, fiesta };

/** `SCENES=field,maze` for some of them, `GFX=low` for one of the two graphics. */
export const contestStation: Station = async (fileFor) => {
  const asked = process.env.SCENES?.split(',');
  for (const gfx of process.env.GFX?.split(',') ?? ['low', 'medium']) {
    for (const [name, play] of Object.entries(scenes)) {
      if (asked && !asked.includes(name)) continue;
      const player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: `gfx=${gfx}` });
      try {
        await player.enter('mage');
        await play(player, (picture) => player.picture(fileFor(`contest-${picture}-${gfx}`)));
        for (const fault of new Set(player.faults)) console.warn(fault);
      } finally {
        await player.leave();
      }
    }
  }
};

declare global {
  interface Window {
    contenders: ReturnType<typeof window.__game.sim.seat>[];
  }
}
