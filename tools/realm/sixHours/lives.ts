// Three ways to spend six hours in a realm. Each knows what his seat shows him, and has its commands.
import { isInstanceSpace } from '../../../src/game/content/instances/space';
import { craftingStations } from '../../../src/game/content/professions/crafts';
import { distXZ } from '../../../src/game/content/shared/geometry';
import { questDefs } from '../../../src/game/content/zones/allQuests';
import { npcDefs } from '../../../src/game/content/zones/allZones';
import { objectiveTargetCount, type QuestDef } from '../../../src/game/content/zones/quest';
import type { GameWorld } from '../../../src/game/sim/world/gameWorld';
import type { World } from '../../../src/game/sim/world/world';
import { Adventurer, least } from '../../story/adventurer';
import { BallPlayer } from '../../story/contests/ballPlayer';
import { Contestant } from '../../story/contests/contestant';
import { arenaMind, fieldMind } from '../../story/contests/minds';
import { deal, hoard } from '../../story/economy/dealer';
import { makeRoom } from '../../story/gear';
import { asksForCompany, isOpen, levelFor, questsOf } from '../../story/journey';
import { taskFor } from '../../story/objectives';
import { advance, attendToSelf } from '../../story/survival';
import { ROAD_TO_TWENTY } from '../../story/testJourney';
import { HOLD, type Life, type Resident } from './resident';

/** At the cook's, where the counters stand too. */
export const SQUARE = craftingStations.find(({ id }) => id === 'station_eastbrook_kitchens')?.pos ?? {
  x: 0,
  z: 0,
};
const TALKING_DISTANCE = 5; // yards
// ticks
const BETWEEN_DEALS = 60;
const BETWEEN_DISHES = 900;
const REACTION = 4;
// seconds
const EACH_CONTEST = 300;
const LONGEST_ERRAND = 1800;
const BREATHER = 60;

const isWholeOfTicks = ({ tickCount, playerId }: GameWorld, ticks: number) => (tickCount + 7 * playerId) % ticks === 0;

export const dealing =
  (names: readonly string[]) =>
  ({ random }: Resident, seat: GameWorld): Life => ({
    act() {
      if (seat.player.dead) seat.releaseSpirit();
      else if (isWholeOfTicks(seat, BETWEEN_DISHES)) seat.craftItem('recipe_tough_jerky', false, 3);
      else if (isWholeOfTicks(seat, BETWEEN_DEALS)) {
        const ownOffer = seat.marketInfo?.listings.find(({ mine }) => mine);
        const empty = seat.mailInfo?.messages.find(({ copper, items }) => copper === 0 && items.length === 0);
        if (empty && random.chance(0.5)) seat.mailDelete(empty.id);
        else if (ownOffer && random.chance(0.05)) seat.marketCancel(ownOffer.id);
        else if (random.chance(0.3)) hoard(seat);
        else deal(seat, random, names);
      }
    },
  });

/** All queue for the same at the same time, so that it comes about. */
const contests: readonly ((seat: GameWorld, rival: number | undefined) => unknown)[] = [
  (seat) => seat.arenaQueueJoin('1v1'),
  (seat) => seat.bgQueueJoin(),
  (seat) => seat.arenaQueueJoin('2v2'),
  (seat) => seat.vcupQueueJoin(2, 'vale', 'allrounder', false),
  (seat, rival) => rival !== undefined && seat.duelRequest(rival),
];

export const fighting = ({ build }: Resident, seat: GameWorld): Life => {
  const fighter = new Contestant(seat, build);
  const ball = new BallPlayer(seat);
  const consider = () => {
    if (seat.player.dead) {
      if (!seat.player.ghost) seat.releaseSpirit();
      else {
        const healer = [...seat.entities.values()].find(
          (unit) => unit.templateId === 'spirit_healer' && distXZ(unit.pos, seat.player.pos) < 40,
        );
        if (healer) seat.resurrectAtHealer();
      }
      return;
    }
    if (seat.bgInfo?.proposal) seat.bgRespond(true);
    if (seat.duelInvitation) seat.duelAccept();
    const rivals = [...seat.entities.values()].filter(
      ({ kind, id, pos, level }) =>
        kind === 'player' && level > 15 && id !== seat.playerId && distXZ(pos, seat.player.pos) < 20,
    );
    const rival = rivals[seat.tickCount % Math.max(1, rivals.length)]?.id;
    // Between two contests they stroll about.
    const turn = Math.floor(seat.time / EACH_CONTEST);
    if (turn % 2 === 0) contests[(turn / 2) % contests.length](seat, rival);
  };
  let match: 'arena' | 'field' | 'cup' | 'duel' | null = null;
  return {
    act() {
      if (isWholeOfTicks(seat, 20))
        match = seat.arenaInfo?.match
          ? 'arena'
          : seat.bgInfo?.match
            ? 'field'
            : seat.cupInfo?.match
              ? 'cup'
              : seat.duelInfo?.state === 'active'
                ? 'duel'
                : null;
      if (!match) return void (isWholeOfTicks(seat, 100) && consider());
      // Nobody thinks twenty times a second.
      if (!isWholeOfTicks(seat, REACTION)) return HOLD;
      if (match === 'arena') arenaMind(fighter);
      else if (match === 'field') fieldMind(fighter);
      else if (match === 'cup') ball.play();
      else fighter.brawl();
    },
  };
};

/** A day's work in pieces of a tick, so that others may have theirs in between. */
type Errand = Generator<void, void>;

function* walkTo(hero: Adventurer, npcId: string): Errand {
  const isThere = () => !hero.me.dead && distXZ(hero.me.pos, npcDefs[npcId].pos) <= TALKING_DISTANCE;
  while (!isThere()) {
    if (!attendToSelf(hero)) advance(hero, npcDefs[npcId].pos, TALKING_DISTANCE - 1);
    yield;
  }
  hero.halt();
}

function* fulfil(hero: Adventurer, quest: QuestDef): Errand {
  for (const [index, objective] of quest.objectives.entries()) {
    const entry = () => hero.world.questLog.get(quest.id);
    const isMet = () => {
      const now = entry();
      return !now || now.counts[index] >= objectiveTargetCount(quest, now, index);
    };
    if (isMet()) continue;
    const step = taskFor(objective)?.begin(hero);
    const start = hero.world.time;
    while (step && !isMet()) {
      if (hero.world.time > start + LONGEST_ERRAND) hero.giveUp(`needs too long for ${quest.id}`);
      step();
      yield;
    }
  }
}

function* quests(hero: Adventurer, done: Map<string, number>): Errand {
  const isFit = (quest: QuestDef) =>
    !asksForCompany(quest) &&
    isOpen(hero, quest) &&
    quest.objectives.every((each) => taskFor(each) && !taskFor(each)?.needs) &&
    levelFor(quest, false).least <= hero.me.level;
  for (;;) {
    const open = ROAD_TO_TWENTY.flatMap(questsOf).filter(isFit);
    const next = least(
      open,
      (quest) => levelFor(quest, false).fitting * 100 + distXZ(hero.me.pos, npcDefs[quest.giverNpcId].pos),
    );
    if (!next) hero.giveUp('finds no more quests');
    if (!hero.world.questLog.has(next.id)) {
      yield* walkTo(hero, next.giverNpcId);
      if (!hero.world.acceptQuest(next.id)) hero.giveUp(`is not given ${next.id}`);
    }
    yield* fulfil(hero, next);
    yield* walkTo(hero, questDefs[next.id].turnInNpcId);
    makeRoom(hero);
    if (!hero.world.turnInQuest(next.id)) hero.giveUp(`cannot hand in ${next.id}`);
    done.set(next.id, (done.get(next.id) ?? 0) + 1);
    hero.world.sellAllJunk();
  }
}

/** `done`: how often each quest has been handed in. `givenUp`: why somebody went to do something else. */
export const questing =
  (done: Map<string, number>, givenUp: string[]) =>
  ({ build }: Resident, seat: GameWorld): Life => {
    const host = { addPlayer: () => seat.playerId, seat: () => seat } as unknown as World;
    const begin = () => new Adventurer(build.cls, { host, spec: build.spec });
    let hero = begin();
    let errand = quests(hero, done);
    let restsUntil = 0;
    const rest = (error: unknown) => {
      givenUp.push(String(error));
      restsUntil = seat.time + BREATHER;
      hero = begin();
      errand = quests(hero, done);
    };
    return {
      act() {
        if (seat.time < restsUntil) return;
        try {
          // Whoever comes too near a dungeon's door stands behind it.
          const isInside = isInstanceSpace(hero.me.pos.x) && !hero.me.dead;
          const exit = isInside && hero.nearest(({ templateId }) => templateId === 'dungeon_exit');
          if (exit) hero.approach(exit.pos, 0);
          else errand.next();
        } catch (error) {
          rest(error);
        }
        hero.legs.press();
      },
      live(events) {
        try {
          hero.live(events);
        } catch (error) {
          rest(error);
        }
        if (hero.story.length > 2000) hero.story.splice(0, 1000);
      },
    };
  };
