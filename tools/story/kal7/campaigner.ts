// A KAL7 character who lets the auto quest play, and does what that leaves to a player: lessons, workshop orders,
// deliveries, better gear, potions, and coming back from death. It acts only through the commands of its seat.

import { kal7ArcMapOfCode } from '../../../src/game/content/kal7/arc/arcMaps';
import { kal7StageFamily } from '../../../src/game/content/kal7/arc/arcQuest';
import { kal7CurrentStage, kal7MainQuests, nextKal7MainQuest } from '../../../src/game/content/kal7/arc/arcQuests';
import { profileWorldContent } from '../../../src/game/content/kal7/arc/campaignWorld';
import { kal7TravelPortals } from '../../../src/game/content/kal7/arc/portals';
import { kal7Equipment } from '../../../src/game/content/kal7/gear/equipment';
import { kal7UltimateAbilityId } from '../../../src/game/content/kal7/skills/skillAbilities';
import { DEFAULT_SEED, IDLE_MOB_TICK_RADIUS } from '../../../src/game/content/shared/constants';
import { distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { emptyMoveInput } from '../../../src/game/content/shared/moveInput';
import type { WorldAssembly } from '../../../src/game/content/zones/assembly';
import { kal7Rules } from '../../../src/game/sim/kal7/kal7Rules';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { PlayerRecord } from '../../../src/game/sim/world/playerRecord';
import { World } from '../../../src/game/sim/world/world';

export interface MapReport {
  readonly mapId: string;
  readonly minutes: number;
  readonly level: number;
  readonly deaths: number;
  /** Seconds that its last great foe stood, from the first blow on. */
  readonly lastFight: number;
  /** Share of the time in which something was after him, and how many at most. */
  readonly fighting: number;
  readonly crowd: number;
  /** Each worn piece by its rank and enhancement. */
  readonly gear: string;
}

const STUCK_AFTER = 5 * 60; // seconds
/** Without a word on his page that says what he waits for. */
const MOST_SILENCE = 10; // seconds
const THINKS_EVERY = 10; // ticks
const IN_SIGHT = 40; // yards
const NEAR_PORTAL = 20; // yards
const POTION = 'minor_healing_potion';

export class Campaigner {
  readonly world: World;
  readonly reports: MapReport[] = [];
  deaths = 0;
  /** Somebody who never opens his bags, and leans on his ultimate. */
  keepsFirstGear = false;
  private ticks = 0;
  /** Where he walks by hand. */
  private steer: Point | null = null;
  /** What he follows instead of the story. */
  private errand: string | undefined;
  private wasDead = false;
  private progress = '';
  private progressedAt = 0;
  private lastStep = { time: 0, x: 0, z: 0 };
  private mapStarted = { time: 0, deaths: 0 };
  private chased = { looks: 0, times: 0, crowd: 0 };
  private greatFight = { foe: -1, from: 0, seconds: 0 };

  /** In a world of his own over some land, or in one that is there already. */
  constructor(profileClass: string, where: World | WorldAssembly = profileWorldContent()) {
    this.world =
      where instanceof World
        ? where
        : new World({
            seed: DEFAULT_SEED,
            playerClass: 'warrior',
            playerName: 'Story',
            world: where,
            rules: kal7Rules,
            playerClassKal7: profileClass,
            idleMobTickRadius: IDLE_MOB_TICK_RADIUS,
          });
  }

  get me(): Entity {
    return this.world.player;
  }

  get record(): PlayerRecord {
    return this.world.ctx.players.get(this.world.playerId) as PlayerRecord;
  }

  /** Plays until the quest is handed in. */
  playTo(questId: string, mostHours = 20): void {
    const { world } = this;
    while (!this.hasDone(questId)) {
      this.act();
      world.tick();
      this.judge();
      if (world.ctx.time > mostHours * 3600)
        throw new Error(`Not done after ${mostHours} hours: ${this.whereabouts()}`);
    }
  }

  /** The same for a quest that he picks himself. Standing still for long ends it. */
  playErrand(questId: string): void {
    this.errand = questId;
    this.progressedAt = this.world.ctx.time;
    this.world.setKal7AutoQuest(false);
    while (!this.hasDone(questId)) {
      this.act();
      this.world.tick();
      this.judge();
    }
    this.errand = undefined;
  }

  hasDone(questId: string): boolean {
    return this.record.kal7ArcQuests?.[questId]?.state === 'done';
  }

  /** Just before a tick. */
  act(): void {
    if (this.ticks++ % THINKS_EVERY === 0) this.think();
    this.walk();
  }

  /** After it. */
  judge(): void {
    if (this.me.dead && !this.wasDead) this.deaths++;
    this.wasDead = this.me.dead;
    this.timeFight();
    if (this.ticks % THINKS_EVERY === 0) {
      this.countFoes();
      this.listen();
    }
    this.watch();
  }

  private walk(): void {
    const { x, z } = this.me.pos;
    const { ghost, corpsePos } = this.me;
    // Deep in a trial room his body lies out of his spirit's reach.
    if (ghost && corpsePos)
      this.world.setMoveInput({ ...emptyMoveInput(), forward: true }, Math.atan2(corpsePos.x - x, corpsePos.z - z));
    if (!this.steer) return;
    const arrived = distXZ(this.me.pos, this.steer) > 2 * NEAR_PORTAL;
    if (arrived) this.steer = null;
    const facing = this.steer ? Math.atan2(this.steer.x - x, this.steer.z - z) : null;
    this.world.setMoveInput({ ...emptyMoveInput(), forward: this.steer !== null }, facing);
  }

  private timeFight(): void {
    const { ctx } = this.world;
    const foe = ctx.entities.get(this.me.targetId ?? -1);
    if (!foe?.mobBoss || foe.dead) return;
    if (foe.id !== this.greatFight.foe || foe.hp === foe.maxHp)
      this.greatFight = { foe: foe.id, from: ctx.time, seconds: 0 };
    this.greatFight.seconds = ctx.time - this.greatFight.from;
  }

  private countFoes(): void {
    const { me, chased } = this;
    let foes = 0;
    this.world.ctx.grid.forEachInRadius(me.pos.x, me.pos.z, IN_SIGHT, (unit) => {
      if (unit.kind === 'mob' && !unit.dead && unit.aggroTargetId === me.id) foes++;
    });
    chased.looks++;
    if (foes > 0) chased.times++;
    chased.crowd = Math.max(chased.crowd, foes);
  }

  /** Whoever looks on must know why nothing happens. */
  private listen(): void {
    const { me, record, lastStep } = this;
    const { x, z } = me.pos;
    const acts = me.dead || me.inCombat || me.castingAbility !== null || record.kal7NarrativeDialogue !== undefined;
    const { time } = this.world.ctx;
    if (acts || x !== lastStep.x || z !== lastStep.z || record.kal7WaitsFor) this.lastStep = { time, x, z };
    else if (time - lastStep.time > MOST_SILENCE) throw new Error(`Stands without a word: ${this.whereabouts()}`);
  }

  /** A story that stands still is a fault of the game's. */
  private watch(): void {
    const { time } = this.world.ctx;
    const states = Object.values(this.record.kal7ArcQuests ?? {});
    const progress = `${this.me.level} ${states.map((state) => `${state.state}${state.stageIndex}:${state.stageProgress}`).join()}`;
    if (progress !== this.progress) {
      this.progress = progress;
      this.progressedAt = time;
      this.noteMaps();
    }
    if (time - this.progressedAt > STUCK_AFTER) throw new Error(`Five minutes without progress: ${this.whereabouts()}`);
  }

  private noteMaps(): void {
    const done = kal7MainQuests.filter(({ questId }) => this.record.kal7ArcQuests?.[questId]?.state === 'done').length;
    const finished = Math.floor(done / 6);
    while (this.reports.length < finished) {
      const { time } = this.world.ctx;
      const mapId = kal7ArcMapOfCode(`m${String(this.reports.length + 1).padStart(2, '0')}`)?.mapId ?? '';
      const minutes = (time - this.mapStarted.time) / 60;
      const deaths = this.deaths - this.mapStarted.deaths;
      const lastFight = this.greatFight.seconds;
      const { looks, times, crowd } = this.chased;
      const fighting = times / looks;
      const { level } = this.me;
      this.reports.push({ mapId, minutes, level, deaths, lastFight, fighting, crowd, gear: this.wornGear() });
      this.chased = { looks: 0, times: 0, crowd: 0 };
      this.mapStarted = { time, deaths: this.deaths };
    }
  }

  private wornGear(): string {
    const { kal7Equipment: worn, kal7EquipmentInstances: pieces } = this.record;
    return Object.values(worn ?? {})
      .map((id) => `r${kal7Equipment.find(({ itemId }) => itemId === id)?.catalogRank}+${pieces?.[id]?.enhancement}`)
      .join(' ');
  }

  whereabouts(): string {
    const questId = this.errand ?? nextKal7MainQuest(this.record.kal7ArcQuests)?.questId;
    const state = questId ? this.record.kal7ArcQuests?.[questId] : undefined;
    const stage = state && kal7CurrentStage(state);
    const { pos, level, hp, maxHp } = this.me;
    return [
      questId,
      state ? `${state.state} stage ${state.stageIndex} (${stage?.kind}) ${state.stageProgress}` : 'not taken',
      `at ${pos.x.toFixed(1)}, ${pos.z.toFixed(1)}`,
      `level ${level}, ${hp} of ${maxHp}`,
      this.world.kal7QuestStatusText(),
      this.me.dead ? 'dead' : '',
      `minute ${(this.world.ctx.time / 60).toFixed(1)}`,
    ].join(' · ');
  }

  private think(): void {
    const { world, me } = this;
    if (me.dead) {
      this.comeBack();
      return;
    }
    if (this.keepsFirstGear) this.useUltimate();
    else this.wearTheBest();
    if (!world.kal7AutoQuestActive()) world.setKal7AutoQuest(true, this.errand);
    const questId = this.errand ?? nextKal7MainQuest(this.record.kal7ArcQuests)?.questId;
    const state = questId && this.record.kal7ArcQuests?.[questId];
    const stage = state && kal7CurrentStage(state);
    if (!stage) return;
    const family = kal7StageFamily(stage.kind);
    if (family === 'craft') world.kal7CampaignProfession();
    if (family === 'tutorial') this.learn(stage.lesson ?? '', questId);
    if (stage.kind === 'deliver-local-materials') this.useBoard();
  }

  /** The one before which he stands. */
  useBoard(): void {
    const { noticeboards } = this.world.ctx.worldContent.services;
    const board = noticeboards.find((each) => distXZ(each, this.me.pos) <= (each.interactionRadius ?? 0));
    if (board) this.world.pickUpObject(board.entityId);
  }

  private comeBack(): void {
    const { world, me } = this;
    if (!me.ghost) {
      world.releaseSpirit();
      return;
    }
    // In a trial room he gets up beside his body, elsewhere where the healer stands.
    world.resurrectAtHealer();
    world.resurrectAtCorpse();
  }

  /** Kept for great foes. */
  private useUltimate(): void {
    const { me, record, world } = this;
    const foe = world.entities.get(me.targetId ?? -1);
    if (foe?.mobBoss && me.kal7UltGauge === 100) world.castAbility(kal7UltimateAbilityId(record.kal7ClassId ?? 0));
  }

  private wearTheBest(): void {
    const { record, me, world } = this;
    for (const item of kal7Equipment) {
      if (!record.kal7EquipmentInstances?.[item.itemId] || me.level < item.requiredLevel) continue;
      const worn = record.kal7Equipment?.[item.equipSlot];
      const wornRank = kal7Equipment.find(({ itemId }) => itemId === worn)?.catalogRank ?? 0;
      if (worn !== item.itemId && item.catalogRank > wornRank) world.kal7EquipItem(item.itemId);
    }
  }

  /** The deed that the lesson asks for, as its window does it. */
  private learn(lesson: string, questId: string): void {
    const { world, record } = this;
    const weapon = record.kal7Equipment?.[1];
    if (lesson.includes('teleporte')) this.crossPortal();
    const first = (held: Readonly<Record<string, number>> | undefined): string | undefined =>
      Object.keys(held ?? {}).find((id) => (held?.[id] ?? 0) > 0);
    if (lesson.includes('poções')) world.useItem(POTION);
    else if (lesson.includes('equipar o item inicial')) world.kal7EquipStarterWeapon();
    else if (lesson.includes('craft')) world.kal7CraftMaterial('material-solarScroll');
    else if (lesson.includes('aprimorar') && weapon) {
      if (!record.kal7Materials?.solarScroll) world.kal7CraftMaterial('material-solarScroll');
      world.kal7EnhanceItem(weapon);
      world.kal7AcknowledgeTutorial(questId);
    } else if (lesson.includes('Selo Lunar') && weapon) this.roll(weapon, 'enchantment');
    else if (lesson.includes('Bênção') && weapon) this.roll(weapon, 'blessing');
    else if (lesson.includes('Montaria')) {
      world.kal7RedeemTicket('mount-ticket-dawn');
      const mount = first(record.kal7Mounts?.owned);
      if (mount) world.kal7EquipMount(mount);
    } else if (lesson.includes('fusão')) world.kal7CombineSpirits(1);
    else if (lesson.includes('Espírito')) {
      world.kal7RedeemTicket('spirit-ticket-dawn');
      const spirit = first(record.kal7Spirits?.owned);
      if (spirit) world.kal7EquipSpirit(spirit);
    }
  }

  /** A few steps of his own, which the auto quest yields to. */
  private crossPortal(): void {
    const [portal] = kal7TravelPortals(this.world.ctx.worldContent);
    this.steer = distXZ(this.me.pos, portal.b) < NEAR_PORTAL ? portal.b : null;
  }

  private roll(itemId: number, layer: 'enchantment' | 'blessing'): void {
    const { world, record } = this;
    const pending = record.kal7EquipmentInstances?.[itemId]?.pendingRoll;
    if (pending) world.kal7ResolveItemLayer(itemId, layer, pending.rollId, true);
    else world.kal7RollItemLayer(itemId, layer);
  }
}
