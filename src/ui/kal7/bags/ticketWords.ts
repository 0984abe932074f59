import '../../../game/language/en/kal7/sanctuaries';
import { hasTranslation, translate } from '../../../game/language/translate';

/** `mount-ticket-dawn` is worded under `mountTicketDawn`. */
function wordedAs(ticketId: string, suffix: string): string {
  const name = ticketId.replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase());
  const key = `hudChrome.kal7.${name}${suffix}`;
  return hasTranslation(key) ? translate(key) : ticketId;
}

export const kal7TicketName = (ticketId: string): string => wordedAs(ticketId, '');
export const kal7TicketDescription = (ticketId: string): string => wordedAs(ticketId, 'Description');
