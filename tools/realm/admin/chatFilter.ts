import * as v from 'valibot';
import { FILTER_LISTS } from '../store/chatFilter';
import { AdminRefusal, adminRoute, recorded, shortWords, wholeId } from './adminRoute';
import { wordKey } from './wordFilter';

export const chatFilterRoutes = [
  adminRoute('GET chat-filter', 'chat-filter.view', null, ({ store }) => ({ words: store.chatFilter.words() })),

  adminRoute('POST chat-filter/add', 'moderation.act', { list: v.picklist(FILTER_LISTS), word: shortWords }, (call) => {
    const { list, word } = call.body;
    const key = wordKey(word);
    if (!/[\p{L}\p{N}]/u.test(key)) throw new AdminRefusal(400, 'That is no word.');
    recorded(call, { action: 'filter_add', subject: `${list}: ${word}` }, () => {
      if (!call.store.chatFilter.add(list, word, key)) throw new AdminRefusal(409, 'That word is on the list already.');
    });
    call.warden.readWords();
  }),

  adminRoute('POST chat-filter/remove', 'moderation.act', { id: wholeId }, (call) => {
    const { store, admin, body, warden } = call;
    store.db.transaction(() => {
      const word = store.chatFilter.remove(body.id);
      if (!word) throw new AdminRefusal(404, 'That word is on no list.');
      store.adminHistory.add({ adminId: admin.id, action: 'filter_remove', subject: `${word.list}: ${word.word}` });
    });
    warden.readWords();
  }),
];
