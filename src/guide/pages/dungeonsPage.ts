import { guideFacts, kal7OpenDungeons, kal7TicketedDungeons } from '../facts';
import { guideText } from '../language/guideText';
import { dungeonName } from '../names';
import { formatLocaleNumber, proseHtml } from '../prose';
import { guideArticle, guideCard, guideGrid, guidePageHeader, guideSection } from './markup';
import type { GuidePage } from './page';

function openDungeons(): string {
  const cards = kal7OpenDungeons.map((row) => guideCard(dungeonName(row), guideText('dungeons.openBody')));
  return guideSection(
    'open',
    guideText('dungeons.open'),
    `<p>${proseHtml('dungeons.openBody')}</p>${guideGrid(cards)}`,
  );
}

function ticketedDungeons(): string {
  const rules = {
    cost: formatLocaleNumber(guideFacts.dungeonTicketCost),
    cap: formatLocaleNumber(guideFacts.dungeonTicketCap),
    hour: formatLocaleNumber(guideFacts.dungeonResetHour),
  };
  const cards = kal7TicketedDungeons.map((row, index) => {
    const meta = { level: formatLocaleNumber(row.startLevel), players: formatLocaleNumber(row.recommendedPlayers) };
    const power = formatLocaleNumber(row.recommendedCombatPower);
    return guideCard(
      guideText('dungeons.ticketName', { tier: formatLocaleNumber(index + 1) }),
      guideText('dungeons.ticketMeta', meta),
      `<p>${proseHtml('dungeons.recommended', { power })}</p>`,
    );
  });
  const body = `<p>${proseHtml('dungeons.ticketedBody', rules)}</p>`;
  return guideSection('ticketed', guideText('dungeons.ticketed'), body + guideGrid(cards));
}

export const GuideDungeonsPage: GuidePage = {
  render: () => guideArticle(guidePageHeader('dungeons') + openDungeons() + ticketedDungeons()),
};
