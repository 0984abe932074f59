import { formatMoney } from '../../../game/language/format';
import { translate, translateOptional } from '../../../game/language/translate';

/** The post's answer to a command. */
export interface MailAnswer {
  code: string;
  name?: string;
  value?: number;
}

export function mailResultText({ code, name = '', value = 0 }: MailAnswer): string {
  const values = { name, count: value, amount: formatMoney(value) };
  return translateOptional(`hudChrome.mailbox.result.${code}`, values) ?? translate('hudChrome.mailbox.result.unknown');
}
