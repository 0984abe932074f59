// Which of the two games is played. The second one's code is fetched only for who asks for it.
import type { LocalWorldOptions } from './localWorld';

type ProfileOptions = Pick<LocalWorldOptions, 'world' | 'rules' | 'playerClassKal7'>;

export async function chosenProfile(query: URLSearchParams): Promise<ProfileOptions> {
  if (query.get('profile') !== 'kal7-gameplay-port') return {};
  const [{ kal7Rules }, { profileWorldContent }] = await Promise.all([
    import('../sim/kal7/kal7Rules'),
    import('../content/kal7/arc/campaignWorld'),
  ]);
  return { rules: kal7Rules, world: profileWorldContent(), playerClassKal7: query.get('class') ?? undefined };
}
