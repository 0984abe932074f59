// Brings a quest as it was written into the form that the game reads: local names, one wording, the goods of lessons.
import { kal7LocalNpc } from './arcNpcs';
import {
  KAL7_COPPER,
  type Kal7AcceptGrants,
  type Kal7ArcQuestDef,
  type Kal7ArcStage,
  type Kal7DialogueBeat,
} from './arcQuest';
import { kal7ArcPerson } from './people';

/** Names that have changed since the first texts; they stand between ‘ and ’. */
const renamed: readonly (readonly [from: string, to: string])[] = [
  ['Vau das Cinzas', 'Vila do Vau'],
  ['Trilha Alagada', 'Trilha dos Juncos'],
];

const words: readonly (readonly [pattern: RegExp, to: string])[] = [
  [/precisa executar\s*[‘“"]([^’”"]*)[’”"]/gi, 'precisa de ajuda para $1'],
  [/A ordem diz\s*[‘“"]([^’”"]*)[’”"]/gi, 'O objetivo imediato é $1'],
  [/anchor seguro/gi, 'ponto seguro'],
  [/polígono hostil/gi, 'área controlada pelos inimigos'],
  [/mother_of_leeches/gi, 'Mãe das Sanguessugas'],
  [/\bboss\b/gi, 'chefe'],
  [/\btracker\b/gi, 'rastreador'],
  [/\blandmark\b/gi, 'ponto de interesse'],
  [/\breceipt\b/gi, 'comprovante'],
  [/\bguardian\b/gi, 'guardião'],
  [/\bwaypoint\b/gi, 'ponto de viagem'],
  [/\bpuzzle\b/gi, 'enigma'],
];

export function normalKal7Text(text: string): string {
  const named = renamed.reduce((all, [from, to]) => all.replaceAll(`‘${from}’`, `‘${to}’`), text);
  return words.reduce((all, [pattern, to]) => all.replace(pattern, to), named);
}

interface BeatParts {
  readonly context: string;
  readonly evidence: string;
  readonly objective: string;
  readonly goal: string;
}

/** One for each place in a map's chain, so that no two quests in a row sound alike. */
const templates: readonly ((parts: BeatParts) => readonly [accept: string, reveal: string, complete: string])[] = [
  ({ context, evidence, objective, goal }) => [
    `${context}. Preciso que você cuide disto: ${objective}.`,
    `${evidence}. Agora sabemos por onde seguir: ${goal}.`,
    `${evidence}, e você voltou inteiro. Isso já é uma vitória.`,
  ],
  ({ context, evidence, objective, goal }) => [
    `Ouça com calma. ${context}. Sua tarefa é clara: ${objective}.`,
    `Veja só. ${evidence}. O próximo passo é ${goal}.`,
    `${evidence}. Vou contar a todos quem descobriu.`,
  ],
  ({ context, evidence, objective, goal }) => [
    `${context}. Ninguém aqui consegue resolver sozinho: ${objective}.`,
    `Eu temia isto. ${evidence}. Resta ${goal}.`,
    `${evidence}. Durma um pouco, você mereceu.`,
  ],
  ({ context, evidence, objective, goal }) => [
    `Chegou em boa hora. ${context}. Comece assim: ${objective}.`,
    `${evidence}. Não é coincidência, e nos leva a ${goal}.`,
    `Então é verdade. ${evidence}. Obrigado por não desistir.`,
  ],
  ({ context, evidence, objective, goal }) => [
    `${context}. Eu iria, se pudesse. Vá você: ${objective}.`,
    `Pare e olhe. ${evidence}. É hora de ${goal}.`,
    `${evidence}. O caminho adiante ficou mais claro.`,
  ],
  ({ context, evidence, objective, goal }) => [
    `É a última coisa que peço aqui. ${context}. Falta só isto: ${objective}.`,
    `${evidence}. Tudo termina quando conseguirmos ${goal}.`,
    `Acabou. ${evidence}. Siga viagem, e leve o nosso nome junto.`,
  ],
];

const opening = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);
const plain = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** Only texts of the old pattern are told anew; all others stay as they are. */
function retell(order: number, purpose: string, beats: readonly Kal7DialogueBeat[]): readonly Kal7DialogueBeat[] {
  const textOf = (beat: string): string => beats.find((row) => row.beat === beat)?.text ?? '';
  const objective = /^O objetivo imediato é (.+?), mas uma vitória cega/s.exec(textOf('accept'))?.[1];
  const context = / porque (.+?)\. Esta missão/s.exec(purpose)?.[1];
  const reveal = /^Os sinais convergem: (.+?)\. Isso muda nossa leitura do caminho para (.+)\.$/s.exec(
    textOf('reveal'),
  );
  const recorded = /^Registramos que (.+?)\. Agora podemos/s.exec(textOf('complete'))?.[1];
  if (!objective || !context || !reveal || !recorded || plain(reveal[1]) !== plain(recorded)) return beats;
  const texts = templates[Math.max(0, (order - 1) % templates.length)]({
    context: opening(context),
    evidence: opening(reveal[1]),
    objective: objective.replace(/\.+$/, ''),
    goal: reveal[2].replace(/\.+$/, ''),
  });
  const place = ['accept', 'reveal', 'complete'];
  return beats.map((row) => ({ ...row, text: texts[place.indexOf(row.beat)] ?? row.text }));
}

const bound = (itemId: string | number, quantity: number, grantId: string) => ({
  itemId,
  quantity,
  binding: 'character',
  grantId,
});

const SUN_STONE = 990100001;

/** What a lesson in enhancing or crafting uses up. */
function withTutorialPack(questId: string, own: Kal7AcceptGrants = {}): Kal7AcceptGrants {
  const prefix = `tutorial-${questId.toLowerCase()}`;
  return {
    ...own,
    items: [...(own.items ?? []), bound(SUN_STONE, 1, `${prefix}-sun-stone`)],
    currencies: [...(own.currencies ?? []), { moneyId: KAL7_COPPER, quantity: 5000, grantId: `${prefix}-copper` }],
  };
}

const guidedLevels: Readonly<Record<string, number>> = { 'M11-Q05': 7, 'M15-Q05': 8, 'M17-Q06': 9, 'M19-Q06': 10 };

function tutorialGrants({ questId, onAcceptGrants: own }: Kal7ArcQuestDef): Kal7AcceptGrants | undefined {
  if (questId === 'M01-Q04') {
    const pack = withTutorialPack(questId);
    const tools = ['mining-pick', 'gathering-sickle'] as const;
    const itemIds = { 'mining-pick': 'copper_mining_pick', 'gathering-sickle': 'gathering_sickle' };
    const items = tools.map((tool) => bound(itemIds[tool], 1, `tutorial-m01-q04-${tool}`));
    return { ...pack, items: [...(pack.items ?? []), ...items] };
  }
  if (questId === 'M10-Q03') {
    const copies = bound('bound-spirit-replica', 4, 'tutorial-m10-q03-bound-spirit-replicas');
    return { ...own, items: [...(own?.items ?? []), copies] };
  }
  if (questId === 'M13-Q03') return withTutorialPack(questId, own);
  const level = guidedLevels[questId];
  if (!level) return own;
  const pack = withTutorialPack(questId, own);
  const guarantee = { guaranteeId: `tutorial-guided-plus-${level}`, uses: 1 };
  return { ...pack, guarantees: [...(pack.guarantees ?? []), guarantee] };
}

function normalStage(mapId: string, stage: Kal7ArcStage): Kal7ArcStage {
  const localId = (npcId: string): string => kal7LocalNpc(mapId, npcId)?.npcId ?? npcId;
  const { kind, target } = stage;
  const isPerson = kind === 'talk' || kind === 'deliver';
  const local = typeof target === 'string' ? localId(target) : target?.map(localId);
  return { ...stage, ...(isPerson && target !== undefined && { target: local }), text: normalKal7Text(stage.text) };
}

export function normalizeKal7Quest(raw: Kal7ArcQuestDef): Kal7ArcQuestDef {
  const { mapId, order, group, giverNpcId, turnInNpcId } = raw;
  const localName = (speaker: string, npcId: string): string => kal7LocalNpc(mapId, npcId)?.name ?? speaker;
  const purpose = normalKal7Text(raw.purpose);
  const spoken = raw.dialogue.map((row): Kal7DialogueBeat => {
    const npcId = row.beat === 'complete' ? turnInNpcId : giverNpcId;
    const isHis = kal7ArcPerson(npcId)?.name === row.speaker;
    return { ...row, speaker: isHis ? localName(row.speaker, npcId) : row.speaker, text: normalKal7Text(row.text) };
  });
  const grants = tutorialGrants(raw);
  return {
    ...raw,
    title: normalKal7Text(raw.title),
    purpose,
    giverNpcId: kal7LocalNpc(mapId, giverNpcId)?.npcId ?? giverNpcId,
    turnInNpcId: kal7LocalNpc(mapId, turnInNpcId)?.npcId ?? turnInNpcId,
    stages: raw.stages.map((stage) => normalStage(mapId, stage)),
    dialogue: group === 'main' ? retell(order, purpose, spoken) : spoken,
    ...(grants && { onAcceptGrants: grants }),
  };
}
