// The quest log and the waits of repeatable quests in a save.
import { questDefs } from '../../content/zones/allQuests';
import { objectiveTargetCount, type QuestLogEntry } from '../../content/zones/quest';
import { restoreCadenceMap, saveCadenceMap } from '../quests/cadence';
import {
  anyNumber,
  idIn,
  type Keeper,
  key,
  listOf,
  mended,
  oneOf,
  optional,
  orElse,
  recordOf,
  savedAs,
  shape,
  text,
  wholeNumber,
  worldTime,
} from './keepers';

export const questId = idIn(questDefs);

/** The quest may have changed since the save: the entry gets a count for each objective, and the state that they earn. */
function fitToQuest(entry: QuestLogEntry): QuestLogEntry {
  const quest = questDefs[entry.questId];
  const targets = quest.objectives.map((_, index) => objectiveTargetCount(quest, entry, index));
  const counts = targets.map((target, index) => Math.min(target, entry.counts[index] ?? 0));
  return { ...entry, counts, state: counts.every((count, index) => count === targets[index]) ? 'ready' : 'active' };
}

// A count that fails becomes 0, or those after it would move up to other objectives.
const counts = listOf(orElse(wholeNumber, () => 0));

export const questLogEntry = mended(
  shape<QuestLogEntry>({
    questId,
    counts: orElse(counts, () => []),
    state: orElse(oneOf(['active', 'ready']), () => 'active'),
    selection: optional(key),
    resolvedCounts: optional(counts),
    creditedObjects: optional(listOf(text)),
    burnedObjects: optional(listOf(shape<{ key: string; at: number }>({ key: text, at: worldTime }))),
    rev: optional(wholeNumber),
  }),
  fitToQuest,
);

export const questLog: Keeper<Map<string, QuestLogEntry>> = savedAs(
  listOf(questLogEntry),
  (log) => [...log.values()],
  (entries) => new Map(entries.map((entry) => [entry.questId, entry])),
);

function shifted(cadences: ReadonlyMap<string, number>, ticks: number): Map<string, number> {
  return new Map([...cadences].map(([id, tick]) => [id, tick + ticks]));
}

/** Saved as ticks from now. */
export const questCadence: Keeper<Map<string, number>> = savedAs(
  recordOf(anyNumber, questId),
  (cadences, { tickCount }) => saveCadenceMap(shifted(cadences, -tickCount), 0) ?? {},
  (waits, { tickCount }) =>
    new Map(
      Object.entries(waits).flatMap(([id, ticks]) => [
        ...restoreCadenceMap({ [id]: tickCount + ticks }, tickCount, questDefs[id].repeatCadenceTicks ?? 0),
      ]),
    ),
);
