import type { AudioEngine, PlayOptions } from '../../../game/audio/audioEngine';
import { abilityFxSoundCue, controlCue, hitCue, novaCue, tickCue, useCue } from '../../../game/audio/cues';
import { abilityIdByName } from '../../../game/content/abilities/abilityDefs';
import type { Id } from '../../../game/content/shared/constants';
import { distXZ, type Pos } from '../../../game/content/shared/geometry';
import { isHarmfulAura } from '../../../game/sim/auras/auraKinds';
import type { Entity } from '../../../game/sim/world/entity';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { WorldEvent, WorldEventOf, WorldEventType } from '../../../game/sim/world/worldEvent';
import {
  attackerSwingCue,
  castLoopCue,
  consumeHealCue,
  hitImpactCue,
  mobVoiceKey,
  playerVoiceKey,
  type VoiceKind,
} from './soundCues';

const OTHERS_FIGHT_RANGE = 15; // yards
const BARK_RANGE = 40;
/** From any creature's voice to the next, however many stand about; and for each of them, to its own next. */
const BARK_GAP_MS = { min: 8000, max: 20_000, own: 12_000 };
const HURT_SHARE = 0.05; // of full health
/** Amid ten foes the player still hears what he does himself, and his abilities above his plain blows. */
const LEVELS = { ownAbility: 1.4, ownBlow: 1, others: 0.6 };
const LOOP_FADE = 0.2; // seconds

const riteNote = (shrineKind: string): string => shrineKind.replace('shrine_', '');

type SoundSink = Pick<AudioEngine, 'playAt' | 'loop' | 'unloop' | 'preload' | 'hasVariants' | 'isBuffered'>;
type Rows = { [Type in WorldEventType]?: (event: WorldEventOf<Type>) => void };

/** Makes the world audible: blows, casts and voices, each at the place where it happens. */
export class EventSounds {
  private readonly mobAggroed = new Set<Id>();
  private readonly barkedAt = new Map<Id, number>();
  private nextBarkAt: number | null = null;
  private lastBarker = '';
  private expected = 0;
  private readonly castLoopIds = new Set<Id>();

  private readonly rows: Rows = {
    damage: (event) => this.playBlow(event),
    castStart: (event) => this.startCastLoop(event),
    castStop: ({ entityId }) => this.stopCastLoop(entityId, LOOP_FADE),
    spellfx: (event) => this.playSpell(event),
    spellfxAt: (event) => this.playGroundSpell(event),
    kal7AttackStart: ({ sourceId, action }) => {
      const classId = action === 'ultimate' && this.world().entities.get(sourceId)?.kal7VisualClassId;
      if (!classId) return;
      this.playOn(sourceId, useCue(`kal7_ultimate_${classId}`));
    },
    heal: (event) =>
      this.playOn(event.targetId, event.source ? consumeHealCue(event) : 'heal_impact', { cooldown: 0.1 }),
    heal2: ({ targetId, hot = false, abilityId }) => {
      // Frenzied regeneration is all ticks; every other heal over time is heard once, when it is cast.
      if (hot === (abilityId === 'frenzied_regeneration')) this.playOn(targetId, 'heal_impact', { cooldown: 0.1 });
    },
    aura: ({ targetId, name, gained, refresh }) => {
      const { player } = this.world();
      if (gained) this.playOn(targetId, controlCue(abilityIdByName(name)), { cooldown: 0.1 });
      // What an area renews every second is heard once.
      const isNew = gained && !refresh;
      const aura = isNew && targetId === player.id && player.auras.find((carried) => carried.name === name);
      if (aura) this.playOn(targetId, isHarmfulAura(aura) ? 'debuff_apply' : 'buff_apply', { cooldown: 0.1 });
    },
    delveRitePulse: ({ entityId, shrineKind }) => void this.playOn(entityId, riteNote(shrineKind)),
    delveRiteFeedback: ({ shrineId, shrineKind, correct }) => {
      // A wrong touch sounds as if the shrine had cracked.
      this.playOn(shrineId, riteNote(shrineKind), correct ? {} : { rate: 0.55 });
      if (!correct) this.playOn(shrineId, 'lockpick_trap');
    },
    death: ({ entityId }) => {
      this.stopCastLoop(entityId, 0);
      this.mobAggroed.delete(entityId);
      const unit = this.world().entities.get(entityId);
      if (unit && entityId !== this.world().playerId) {
        if (unit.kind === 'player') this.play(unit.pos, playerVoiceKey(unit, 'death'));
        else this.voice(unit, 'death');
      }
    },
  };

  constructor(
    private readonly world: () => GameWorld,
    private readonly engine: SoundSink,
    private readonly feedbackEnabled: () => boolean,
    private readonly random = Math.random,
  ) {}

  playEventSfx(event: WorldEvent): void {
    (this.rows[event.type] as ((event: WorldEvent) => void) | undefined)?.(event);
  }

  /** No loop outlives its caster or his cast, even when the event that should end it never comes. */
  reconcileSfx(): void {
    if (this.castLoopIds.size === 0) return;
    const { entities } = this.world();
    for (const id of this.castLoopIds) if (!entities.get(id)?.castingAbility) this.stopCastLoop(id, LOOP_FADE);
  }

  /** Fetches the sounds of what he can do, one ability at a time: none shall be silent when it is used first. */
  expectAbilities(): void {
    const { known } = this.world();
    const id = known[this.expected++ % known.length]?.def.id;
    for (const key of [useCue(id), hitCue(id)]) if (key) this.engine.preload(key);
  }

  /** At most one creature a sweep makes itself heard. */
  sweepMobIdleBarks(now: number): void {
    const { entities, player } = this.world();
    for (const id of this.barkedAt.keys()) if (!entities.has(id)) this.barkedAt.delete(id);
    for (const id of this.mobAggroed) if (!entities.get(id)?.inCombat) this.mobAggroed.delete(id);
    const gap = this.random() * (BARK_GAP_MS.max - BARK_GAP_MS.min);
    // Who has just arrived isn't greeted by a voice.
    this.nextBarkAt ??= now + gap;
    if (now < this.nextBarkAt) return;
    const waitedSince = ({ id }: Entity) => this.barkedAt.get(id) ?? Number.NEGATIVE_INFINITY;
    const idle = [...entities.values()].filter(
      (unit) =>
        unit.kind === 'mob' &&
        !unit.dead &&
        unit.ownerId === null &&
        unit.aggroTargetId === null &&
        now - waitedSince(unit) >= BARK_GAP_MS.own &&
        distXZ(unit.pos, player.pos) <= BARK_RANGE,
    );
    // Another kind than the last, if there is one, and of them whoever has waited longest.
    const repeats = ({ templateId }: Entity) => Number(templateId === this.lastBarker);
    idle.sort((a, b) => repeats(a) - repeats(b) || Math.sign(waitedSince(a) - waitedSince(b)) || 0);
    const barker = idle.find((mob) => this.voice(mob, 'idle', { gain: 0.55, cooldown: 3 }));
    if (!barker) return;
    this.barkedAt.set(barker.id, now);
    this.lastBarker = barker.templateId;
    this.nextBarkAt = now + BARK_GAP_MS.min + gap;
  }

  private play({ x, y, z }: Pos, key: string | null, options?: PlayOptions): boolean {
    return key !== null && this.engine.playAt(key, x, y, z, options);
  }

  private voice(mob: Entity, kind: VoiceKind, options?: PlayOptions): boolean {
    const { engine } = this;
    const key = mobVoiceKey(mob, kind, (clip) => engine.hasVariants(clip) || engine.isBuffered(clip));
    return this.play(mob.pos, key, options);
  }

  private playOn(id: Id | 'area', key: string | null, options?: PlayOptions): boolean {
    const unit = id === 'area' ? undefined : this.world().entities.get(id);
    return unit !== undefined && this.play(unit.pos, key, options);
  }

  private playBlow(blow: WorldEventOf<'damage'>): void {
    const { entities, player } = this.world();
    const target = entities.get(blow.targetId);
    const source = entities.get(blow.sourceId);
    if (!target) return;
    const at = target.pos;
    const isOwn = source === player;
    const gain = LEVELS[!isOwn ? 'others' : blow.ability && !blow.overTime ? 'ownAbility' : 'ownBlow'];
    if (source && source !== target) {
      this.play(source.pos, attackerSwingCue(blow, source, distXZ(source.pos, at)), { gain, cooldown: 0.08 });
    }
    if (blow.absorbed || blow.kind === 'block') this.play(at, 'combat_block', { gain: 0.55 });
    if (blow.kind !== 'hit' && blow.kind !== 'block') {
      const parried = blow.kind === 'parry';
      if (this.feedbackEnabled())
        this.play(at, parried ? 'combat_parry' : 'combat_dodge', { gain: parried ? 0.6 : 0.5 });
      return;
    }
    if (source?.kind === 'mob' && !this.ensureMobEngaged(source) && this.random() < 0.4) {
      this.voice(source, 'attack', { cooldown: 0.6 });
    }
    if (target.kind === 'mob') this.ensureMobEngaged(target);

    const isOurs = (unit?: Entity) => unit === player || unit?.ownerId === player.id;
    if (isOurs(source) || isOurs(target) || distXZ(at, player.pos) <= OTHERS_FIGHT_RANGE) {
      const key = hitImpactCue(blow, target);
      // It never has to wait for the same sound of another's.
      this.play(at, key, { gain, cooldown: 0.05, cooldownKey: isOwn ? `own ${key}` : key });
      if (blow.crit) this.play(at, 'combat_crit');
    }
    if (blow.crit && target === player) this.play(at, playerVoiceKey(player, 'hurt'), { cooldown: 0.3 });
    else if (!target.dead && blow.amount >= target.maxHp * HURT_SHARE) {
      this.voice(target, 'hurt', { cooldown: 0.1 });
    }
  }

  /** A creature cries out once as it joins a fight. Answers whether that was now. */
  private ensureMobEngaged(mob: Entity): boolean {
    if (mob.dead || this.mobAggroed.has(mob.id)) return false;
    this.mobAggroed.add(mob.id);
    this.voice(mob, 'aggro', { cooldown: 0.3 });
    return true;
  }

  private startCastLoop({ entityId, ability }: WorldEventOf<'castStart'>): void {
    const { entities, player } = this.world();
    const caster = entities.get(entityId);
    const key = castLoopCue(ability);
    if (ability === 'chain_heal') this.playOn(entityId, 'cast_chain_heal');
    else if (caster && key) {
      const gain = caster === player ? 1 : LEVELS.others;
      this.engine.loop(`cast:${entityId}`, key, gain, caster.pos.x, caster.pos.y, caster.pos.z);
      this.castLoopIds.add(entityId);
    }
  }

  private stopCastLoop(id: Id, fade: number): void {
    if (this.castLoopIds.delete(id)) this.engine.unloop(`cast:${id}`, fade);
  }

  private playSpell(event: WorldEventOf<'spellfx'>): void {
    if (event.fx === 'temporalClock') {
      const at = this.world().entities.has(event.sourceId) ? event.sourceId : event.targetId;
      this.playOn(at, 'temporal_clock', { jitter: false });
      return;
    }
    const cue = abilityFxSoundCue(event);
    if (cue) this.playOn(cue.anchorId, cue.key);
  }

  private playGroundSpell({ fx, ability, x, z, school, sfxKey }: WorldEventOf<'spellfxAt'>): void {
    const at = { x, y: this.world().player.pos.y, z };
    const cooldown = 0.08;
    if (fx === 'meteorFall') this.engine.preload('meteor');
    else if (fx === 'tick') this.play(at, tickCue(ability), { cooldown });
    else if (sfxKey) this.play(at, sfxKey, { cooldown });
    else if (fx === 'nova') {
      const key = novaCue(ability);
      const plain = key === 'spell_nova';
      this.play(at, key, { gain: plain ? 0.6 : 1, cooldown });
      if (plain && school !== 'physical') this.play(at, `impact_${school}`, { gain: 0.5, rate: 0.8, cooldown });
    }
  }
}
