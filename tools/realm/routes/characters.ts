import * as v from 'valibot';
import { LAST_CLASS_SKIN } from '../../../src/game/content/items/skins';
import { sanitizeAppearance } from '../../../src/game/content/models/appearance';
import { checkCharacterName } from '../../../src/game/content/shared/characterName';
import { PLAYER_CLASSES } from '../../../src/game/content/shared/constants';
import { resolveProfileClass } from '../../../src/game/content/shared/profileClasses';
import { isRecord } from '../../../src/game/content/shared/records';
import { refusals } from '../../../src/game/session/api/refusals';
import { isHonestName } from '../names';
import { lookOf } from '../store/characterStore';
import type { CharacterRow } from '../store/characters';
import { publicSheetOf, rosterEntry } from './roster';
import { openRoute, Refusal, route, type SignedInCall, text, textOrNone } from './route';

const MAX_CHARACTERS = 10;

const face = {
  appearance: v.nullish(v.pipe(v.custom<unknown>(isRecord), v.transform(sanitizeAppearance)), null),
  helmHidden: v.optional(v.boolean(), false),
};
const skin = v.optional(v.pipe(v.number(), v.integer(), v.minValue(0), v.maxValue(LAST_CLASS_SKIN)), 0);

export function ownCharacter({ account, store }: SignedInCall, id = ''): CharacterRow {
  const character = /^\d{1,15}$/.test(id) ? store.characters.owned(account.id, Number(id)) : undefined;
  if (!character) throw new Refusal(404, refusals.characterNotFound);
  return character;
}

/** One of the caller's own. In the world he can't be changed: his next save would undo it. */
function restingCharacter(call: SignedInCall): CharacterRow {
  const character = ownCharacter(call, call.params.id);
  if (call.realms.isInWorld(character.id)) throw new Refusal(409, refusals.characterOnline);
  return character;
}

function soundName({ warden }: SignedInCall, typed: string): string {
  const checked = checkCharacterName(typed);
  // A change of case can make a name longer, or put a mark into it.
  if (!checked.ok || !checkCharacterName(checked.name).ok) throw new Refusal(400, refusals.characterName);
  if (!isHonestName(checked.name) || !warden.allowsName(checked.name))
    throw new Refusal(400, refusals.characterNameNotAllowed);
  return checked.name;
}

export const characterRoutes = [
  route('GET characters', null, async (call) => {
    const here = call.store.characters.ofAccount(call.account.id).filter(({ realm }) => realm === call.realm.name);
    return { characters: await Promise.all(here.map((character) => rosterEntry(call, character))) };
  }),

  route('POST characters', { name: text, class: text, skin, ...face }, (call) => {
    const { account, realm, store } = call;
    const { name: typed, class: wanted, ...look } = call.body;
    const name = soundName(call, typed);
    const resolved = resolveProfileClass(wanted, realm.profile);
    const cls = PLAYER_CLASSES.find((known) => known === resolved);
    if (!cls) throw new Refusal(400, refusals.invalidClass);
    if (store.characters.ofAccount(account.id).length >= MAX_CHARACTERS)
      throw new Refusal(409, refusals.characterLimit);
    const character = store.characters.create({
      accountId: account.id,
      realm: realm.name,
      name,
      cls,
      look,
    });
    if (!character) throw new Refusal(409, refusals.nameTaken);
    return rosterEntry(call, character);
  }),

  /** For one whom the staff has told to take another name, and for nobody else. */
  route('POST characters/:id/rename', { name: text }, async (call) => {
    const character = restingCharacter(call);
    if (!character.mustRename) throw new Refusal(403, refusals.renameNotPermitted);
    const live = await call.realms.reach(character.realm);
    restingCharacter(call);
    const name = soundName(call, call.body.name);
    const { characters } = call.store;
    if (characters.named(name)?.id === character.id) throw new Refusal(409, refusals.nameTaken);
    if (!live.rename(character.id, character.name, name, () => characters.rename(character.id, name)))
      throw new Refusal(409, refusals.nameTaken);
    return rosterEntry(call, ownCharacter(call, call.params.id));
  }),

  route('POST characters/:id/appearance', face, (call) => {
    const character = restingCharacter(call);
    const before = lookOf(character);
    const appearance = call.body.appearance ?? before.appearance;
    call.store.characters.setLook(character.id, { ...before, ...call.body, appearance });
  }),

  route('DELETE characters/:id', { name: textOrNone }, async (call) => {
    const character = restingCharacter(call);
    const { characters, guilds } = call.store;
    if (characters.named(call.body.name.trim())?.id !== character.id) throw new Refusal(400, refusals.deleteConfirm);
    const live = await call.realms.reach(character.realm);
    restingCharacter(call);
    const released = live.erase(character.id, character.name, () => characters.delete(character.id));
    // Who is alone can't hand it on, and on disbanding it he hears of the bank.
    if (!released)
      throw new Refusal(409, refusals[guilds.leadsOthers(character.id) ? 'leadsGuild' : 'accountLeadsGuild']);
  }),

  /** What has lately gone into and out of the bank of his guild. */
  route('GET characters/:id/guild-bank-log', null, (call) => {
    const guild = call.store.guilds.of(ownCharacter(call, call.params.id).id);
    if (!guild) throw new Refusal(404, refusals.notFound);
    return { entries: call.store.goods.guildBankLog(guild.id) };
  }),

  openRoute('GET public/characters/:name/sheet', null, async (call) => {
    const sheet = await publicSheetOf(call, call.params.name);
    if (!sheet) throw new Refusal(404, refusals.characterNotFound);
    return sheet;
  }),
];
