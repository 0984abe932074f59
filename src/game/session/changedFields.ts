// A large record of which little changes at a time travels whole once, and from then on as those fields that differ.
import { isSame, pack, unpack } from './wireValues';

type Fields = Record<string, unknown>;

/** Brings `told` in line with the record, and answers what the other end must hear for it. */
export function tellChangedFields(now: Fields, told: Fields): Fields {
  const news: Fields = {};
  for (const name of new Set([...Object.keys(told), ...Object.keys(now)])) {
    if (isSame(now[name], told[name])) continue;
    news[name] = pack(now[name]);
    if (now[name] === undefined) delete told[name];
    else told[name] = unpack(news[name]);
  }
  return news;
}

/** A new record, so that who holds the one before can tell that something has changed. */
export function withChangedFields(before: Fields, news: Fields): Fields {
  const after = { ...before };
  for (const name in news) {
    after[name] = unpack(news[name]);
    if (after[name] === undefined) delete after[name];
  }
  return after;
}
