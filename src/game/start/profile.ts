// Which of the two games is played. The second one's code is fetched only for who asks for it.
import { classicHud, type ProfileHud } from '../../ui/hud/profileHud';
import { SECOND_PROFILE } from '../content/shared/profileClasses';
import type { WorldAssembly } from '../content/zones/assembly';
import { speakAlso } from '../language/translate';
import { read, write } from '../settings/storage';
import type { GameProfile } from '../sim/world/worldContext';
import type { LocalWorldOptions } from './localWorld';

/** The address wins over what was chosen last. */
export function rememberedProfile(): GameProfile {
  const asked = new URLSearchParams(location.search).get('profile') ?? read('qel_game_profile');
  return asked === SECOND_PROFILE ? SECOND_PROFILE : 'qel-classic';
}

export function rememberProfile(profile: GameProfile): void {
  write('qel_game_profile', profile);
}

const secondGame = () => import('./secondGame');

/** By the number of their maps. They are laid out while he chooses his class, and a quick hand enters before that is done. */
const campaigns = new Map<number | undefined, Promise<WorldAssembly>>();

/**
 * What a world of that game is made from. Rejects when it can't be fetched. With `?kal7QelMap=1` the second one's
 * campaign is laid into the classic land, and `?kal7MapCount=` leaves only its first maps; a realm knows nothing of that.
 */
export async function profileWorld(
  profile: GameProfile,
  query = new URLSearchParams(),
): Promise<Pick<LocalWorldOptions, 'world' | 'rules'>> {
  if (profile !== SECOND_PROFILE) return {};
  const { loadRules, loadWorld, loadComparison } = await secondGame();
  if (query.get('kal7QelMap') === '1') {
    const [{ kal7Rules }, { kal7QelComparisonWorld }] = await Promise.all([loadRules(), loadComparison()]);
    return { rules: kal7Rules, world: kal7QelComparisonWorld() };
  }
  const [{ kal7Rules }, { profileWorldSteps }, { runInSlices }] = await Promise.all([
    loadRules(),
    loadWorld(),
    import('../../render/pacing/gpuWorkQueue'),
  ]);
  const mapCount = kal7MapCount(query);
  const campaign = campaigns.get(mapCount) ?? runInSlices(profileWorldSteps(mapCount));
  campaigns.set(mapCount, campaign);
  return { rules: kal7Rules, world: await campaign };
}

/** Undefined where the address names none. */
function kal7MapCount(query: URLSearchParams): number | undefined {
  const count = Number.parseInt(query.get('kal7MapCount') ?? '', 10);
  return Number.isNaN(count) ? undefined : count;
}

export async function profileHudOf(profile: GameProfile | undefined): Promise<ProfileHud> {
  if (profile !== SECOND_PROFILE) return classicHud;
  return (await (await secondGame()).loadHud()).kal7Hud;
}

/** What people say there, in the player's language. */
export async function speakStories(profile: GameProfile | undefined): Promise<void> {
  if (profile !== SECOND_PROFILE) return speakAlso('stories');
  await (await secondGame()).loadStories();
}

/** Bodies, spells and icons of the game that is played, before any of them is asked for. */
export async function dressPicture(profile: GameProfile | undefined): Promise<void> {
  if (profile !== SECOND_PROFILE) return;
  (await (await secondGame()).loadPicture()).installKal7Picture();
}
