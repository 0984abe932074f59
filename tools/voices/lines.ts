// Every line that somebody speaks aloud, as it is written.

import { voiceLineIds } from '../../src/game/audio/voiceLines';
import { mobTemplates } from '../../src/game/content/zones/allMobs';
import { questDefs } from '../../src/game/content/zones/allQuests';
import { npcDefs } from '../../src/game/content/zones/allZones';
import { guardianYells } from '../../src/game/sim/instances/raid/relics';
import { speeches, yells } from '../../src/game/sim/instances/raid/speech';
import { BOSS, COMPANION } from '../../src/game/sim/instances/raid/tuning';

export interface Line {
  id: string;
  speaker: string;
  text: string;
}

/** Words that a creature shouts stand at many places of its template, each time in a field with this name. */
function shouted(part: unknown): string[] {
  if (typeof part !== 'object' || part === null) return [];
  return Object.entries(part).flatMap(([field, value]) => {
    if (field === 'yell') return typeof value === 'string' ? [value] : [];
    if (field === 'yells') return Object.values<string>(value);
    if (field === 'battleYells') return value.lines as string[];
    return shouted(value);
  });
}

export const peoplesLines = (): Line[] => [
  ...Object.values(npcDefs).map(({ id, greeting }) => ({
    id: voiceLineIds.greeting(id),
    speaker: id,
    text: greeting,
  })),
  ...Object.values(questDefs).flatMap(({ id, giverNpcId, turnInNpcId, text, completionText }) => [
    { id: voiceLineIds.offer(id), speaker: giverNpcId, text },
    { id: voiceLineIds.completion(id), speaker: turnInNpcId, text: completionText },
  ]),
];

export function creaturesLines(): Line[] {
  const yelled = (speaker: string, text: string): Line => ({ id: voiceLineIds.yell(text), speaker, text });
  return [
    ...Object.values(mobTemplates).flatMap((template) => shouted(template).map((text) => yelled(template.id, text))),
    ...Object.entries(guardianYells).map(([speaker, text]) => yelled(speaker, text)),
    ...Object.values(yells).map((text) => yelled(BOSS, text)),
    ...Object.values(speeches)
      .flat()
      .map(({ speaker, text }) => yelled(speaker === 'aldric' ? COMPANION : BOSS, text)),
  ];
}
