import { LOG_COLORS } from '../../../content/shared/colors';
import type { Entity } from '../../world/entity';
import type { Fight } from './encounterState';
import { COMPANION, PHASE } from './tuning';

interface DialogueLine {
  speaker: 'nythraxis' | 'aldric';
  text: string;
  /** Seconds after the dialogue's start. */
  delay: number;
}

const says = (speaker: DialogueLine['speaker'], text: string, delay = 0): DialogueLine => ({ speaker, text, delay });

export const speeches = {
  intro: [
    says('nythraxis', 'Another kingdom comes to challenge me'),
    says('nythraxis', 'You will join the rest', PHASE.introGap),
  ],
  transition: [
    says('nythraxis', 'Another priest...'),
    says('aldric', 'Your kingdom is gone, Nythraxis', 3),
    says('aldric', 'Yet you still cling to it', 5.7),
    says('aldric', 'Champions, listen carefully!', 8.4),
    says('aldric', 'The wardstones still bind his soul.', 11.2),
    says('aldric', 'When the time comes, do not ignore them.', 14.1),
    says('aldric', 'Fail and we all perish', 17.1),
  ],
  finalStand: [says('nythraxis', 'I built a kingdom'), says('nythraxis', 'I will not lose it again', PHASE.lineGap)],
  death: [says('nythraxis', 'At last... it is quiet.')],
} as const;

export const yells = {
  gravebreaker: 'Kneel before your king',
  soulRend: 'Your spirit belongs to me',
  rage: 'Witness true eternity!',
  rageDone: 'You cannot stop what was promised..',
} as const;

export function companionOf({ ctx, copy }: Fight): Entity | undefined {
  for (const id of copy.objectIds) {
    const unit = ctx.entities.get(id);
    if (unit?.templateId === COMPANION) return unit;
  }
  return undefined;
}

/** Heard about the king, also while who says it is still on his way through the hall. */
function lineOf({ boss }: Fight, { id, name }: Entity, words: string) {
  const { x, z } = boss.pos;
  const chat = { channel: 'yell', fromId: id, from: name, words } as const;
  const text = `${name} yells, "${words}"`;
  return { type: 'log', text, color: LOG_COLORS.yell, chat, entityId: id, x, z } as const;
}

export function yell(fight: Fight, text: string): void {
  fight.ctx.emit(lineOf(fight, fight.boss, text));
}

/** One after the other. Whatever was still to be said in an earlier attempt is not said any more. */
export function speak(fight: Fight, lines: readonly DialogueLine[], afterBusy = false): void {
  const { ctx, boss, state } = fight;
  const shift = afterBusy ? Math.max(0, state.dialogueBusyUntil - ctx.time) : 0;
  const token = ++state.dialogueToken;
  state.dialogueBusyUntil = ctx.time + shift + Math.max(...lines.map(({ delay }) => delay)) + PHASE.lineGap;
  for (const { speaker, text, delay } of lines) {
    const unit = speaker === 'aldric' ? companionOf(fight) : boss;
    if (!unit) continue;
    const event = lineOf(fight, unit, text);
    if (shift + delay <= 0) ctx.emit(event);
    else {
      const guard = () => boss.nythraxis === state && state.dialogueToken === token;
      ctx.delayedEvents.push({ at: ctx.time + shift + delay, event, guard });
    }
  }
}
