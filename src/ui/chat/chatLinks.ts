import { abilityDefs } from '../../game/content/abilities/abilityDefs';
import { deedTable } from '../../game/content/deeds/deedTable';
import { relicNamed, relicPagesById } from '../../game/content/deeds/relics';
import { itemDefs } from '../../game/content/items/itemDefs';
import { own } from '../../game/content/shared/records';
import { isOtherQuest } from '../../game/content/texts';
import { questDefs } from '../../game/content/zones/allQuests';
import { contentText } from '../../game/language/contentText';
import { escapeHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { HudServices } from '../hud/services';
import { append, onActivateKey } from '../kit/elements';
import { previewResolvedAbility } from '../tooltips/ability';
import { pageName, relicName } from '../windows/reliquary/relicWords';

const KINDS = { i: 'item', q: 'quest', a: 'ability', d: 'deed', r: 'relic', p: 'page' } as const;
const LINK = /\[\[([iqadrp]):([\w:-]+)\]\]/g;
const TABLES = { item: itemDefs, quest: questDefs, ability: abilityDefs, deed: deedTable };
/** In place of a relic's id: the reliquary itself. */
export const WHOLE_RELIQUARY = 'overview';

export type LinkKind = keyof typeof TABLES | 'relic' | 'page';

function isKnown(kind: LinkKind, id: string): boolean {
  if (kind === 'relic') return id === WHOLE_RELIQUARY || relicNamed(id) !== null;
  if (kind === 'page') return Object.hasOwn(relicPagesById, id);
  return Object.hasOwn(TABLES[kind], id) || (kind === 'quest' && isOtherQuest(id));
}

export const chatLink = (kind: LinkKind, id: string): string => `[[${kind[0]}:${id}]]`;

export const itemColor = (id: string): string => `var(--q-${own(itemDefs, id)?.quality ?? 'common'})`;

function linkName(kind: LinkKind, id: string): string {
  if (!isKnown(kind, id)) return '?';
  if (kind === 'relic') {
    const relic = relicNamed(id);
    return relic ? relicName(relic) : translate('hudChrome.reliquary.title');
  }
  if (kind === 'page') return pageName(relicPagesById[id]);
  return contentText({ kind, id, field: kind === 'quest' ? 'title' : 'name' });
}

/** For places that can't show links: bubbles, numbers over heads, screen readers. */
export function withLinksAsNames(text: string): string {
  return text.replace(LINK, (_, kind: keyof typeof KINDS, id: string) => `[${linkName(KINDS[kind], id)}]`);
}

function linkTooltip(hud: HudServices, kind: LinkKind, id: string): string {
  if (kind === 'item') return hud.itemTooltip(id);
  if (kind === 'ability') {
    const ability = previewResolvedAbility(id, hud.world());
    return ability ? hud.abilityTooltip(ability) : '';
  }
  if (kind === 'page') return '';
  if (kind === 'relic') return relicNamed(id)?.kind === 'item' ? hud.itemTooltip(id) : '';
  if (kind === 'deed') {
    const description = escapeHtml(contentText({ kind, id, field: 'description' }));
    return `<div class="tt-title">${escapeHtml(linkName(kind, id))}</div><div class="tt-sub">${description}</div>`;
  }
  const objectives = (own(questDefs, id)?.objectives ?? []).map((_, objectiveIndex) => {
    const label = contentText({ kind: 'questObjective', questId: id, objectiveIndex });
    return `<div class="tt-quest-obj">${escapeHtml(label)}</div>`;
  });
  return `<div class="tt-title">${escapeHtml(linkName(kind, id))}</div>${objectives.join('')}`;
}

/** What a press on a link opens. The others only show their tooltip. */
const openers: Partial<Record<LinkKind, (hud: HudServices, id: string, senderId?: number) => void>> = {
  quest: (hud, id, senderId) => hud.windows.questDialog.openLinked(id, senderId),
  deed: (hud, id) => hud.withWindow('deeds', (book) => book.openWithDeed(id)),
  page: (hud, id) => hud.withWindow('reliquary', (reliquary) => reliquary.openWithPage(id)),
  relic: (hud, id) =>
    hud.withWindow('reliquary', (reliquary) => {
      const relic = relicNamed(id);
      if (relic) reliquary.openWithPage(relic.pageId);
      else reliquary.open('overview');
    }),
};

/** Words become text nodes, never markup; `mask` sees the words but not the links. */
export function appendChatMessageBody(
  line: HTMLElement,
  text: string,
  hud: HudServices,
  mask = (words: string) => words,
  senderId?: number,
) {
  let done = 0;
  for (const match of text.matchAll(LINK)) {
    line.append(mask(text.slice(done, match.index)));
    done = match.index + match[0].length;
    const kind = KINDS[match[1] as keyof typeof KINDS];
    const id = match[2];
    const link = append(line, 'span', `chat-link chat-${kind}-link`, `[${linkName(kind, id)}]`);
    if (!isKnown(kind, id)) continue;
    if (kind === 'item') link.style.color = itemColor(id);
    hud.attachTooltip(link, () => linkTooltip(hud, kind, id));
    const open = openers[kind] && (() => openers[kind]?.(hud, id, senderId));
    link.addEventListener('click', ({ shiftKey }) => {
      if (shiftKey && (kind === 'item' || kind === 'quest')) hud.chat.insertLink(kind, id);
      else open?.();
    });
    if (!open) continue;
    Object.assign(link, { role: 'button', tabIndex: 0 });
    onActivateKey(link, open);
  }
  line.append(mask(text.slice(done)));
}
