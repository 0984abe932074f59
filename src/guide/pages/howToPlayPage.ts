import { actionDisplayName, keybindActionList } from '../../game/input/keyActions';
import { escapeHtml } from '../../game/language/format';
import { guideText } from '../language/guideText';
import { defaultKeyLabel } from '../prose';
import { guideArticle, guidePageHeader, guideTextSection } from './markup';
import type { GuidePage } from './page';

/** What one needs on the first evening, in the order in which one needs it. */
const FIRST_ACTIONS = [
  ...['forward', 'back', 'turnLeft', 'turnRight', 'strafeLeft', 'strafeRight', 'jump', 'autorun'],
  ...['target', 'targetPrev', 'attack', 'interact', 'toggleAutoBattle', 'toggleAutoCollect'],
  ...['bags', 'char', 'spellbook', 'crafting', 'questlog', 'map', 'mount', 'social', 'chat'],
];

function keyTable(): string {
  const rows = FIRST_ACTIONS.flatMap((id) => keybindActionList.find((action) => action.id === id) ?? []).map(
    (action) =>
      `<tr><td>${escapeHtml(actionDisplayName(action))}</td><td><kbd>${escapeHtml(defaultKeyLabel(action.id))}</kbd></td></tr>`,
  );
  const heading = (key: 'action' | 'key'): string =>
    `<th scope="col">${escapeHtml(guideText(`how-to-play.keys.${key}`))}</th>`;
  return `<table class="guide-keys"><thead><tr>${heading('action')}${heading('key')}</tr></thead><tbody>${rows.join('')}</tbody></table>`;
}

export const GuideHowToPlayPage: GuidePage = {
  render: () =>
    guideArticle(
      guidePageHeader('how-to-play') +
        guideTextSection('how-to-play', 'modes') +
        guideTextSection('how-to-play', 'choosing') +
        guideTextSection('how-to-play', 'moving') +
        guideTextSection('how-to-play', 'keys', keyTable()) +
        guideTextSection('how-to-play', 'devices') +
        guideTextSection('how-to-play', 'quest') +
        guideTextSection('how-to-play', 'auto') +
        guideTextSection('how-to-play', 'dying'),
    ),
};
