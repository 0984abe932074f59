// @vitest-environment happy-dom
import { expect, it, onTestFinished, vi } from 'vitest';
import type { GuildRank } from '../../../game/content/community/guilds';
import type { PartyInfoView } from '../../../game/sim/groups/partyView';
import { type GuildMember, type SocialNews, withNews } from '../../../game/sim/social/socialInfo';
import { find, MARKUP, openOver, textsOf } from '../testHud';
import { placeList } from './nameSuggestions';
import { raidGroupsModel } from './socialModel';
import { SocialWindow } from './socialWindow';

const member = (name: string, rank: GuildRank): GuildMember => ({
  name,
  rank,
  cls: 'mage',
  level: 3,
  online: true,
  status: 'online',
  zone: 'Eastbrook Vale',
  x: 0,
  z: 0,
  activeTitle: null,
  lastLogin: null,
  joinedAt: 0,
});

function openGuild(
  rank: GuildRank,
  members = [member('Lee', 'leader'), member('Olga', 'officer'), member('Mo', 'member')],
) {
  const guild = { name: 'Watch', rank, members, motd: MARKUP, motdSetBy: 'Lee', events: [] };
  const world = {
    realm: MARKUP,
    player: { id: 1, name: 'Me' },
    socialInfo: withNews(null, { parts: { guild } }),
    searchCharacters: async () => [member('Al', 'member'), member('Alma', 'member'), member('Me', 'member')],
    guildInvite: vi.fn(),
  };
  const window = openOver(SocialWindow, world);
  find('[data-tab=guild]').click();
  const tell = (news: SocialNews) => {
    world.socialInfo = withNews(world.socialInfo, news);
    window.refreshIfChanged();
  };
  return { world, tell };
}

const offered = () =>
  [...document.querySelectorAll<HTMLElement>('.soc-row [data-act]')].map(
    ({ dataset }) => `${dataset.act} ${dataset.name}`,
  );

it('offers each rank what it may do, and shows markup as text', () => {
  openGuild('member');
  expect([offered(), find('[data-field]')]).toEqual([[], null]);
  openGuild('officer');
  expect(offered()).toEqual(['gkick Mo']);
  openGuild('leader', [member('Me', 'leader'), member('Olga', 'officer'), member('Mo', 'member')]);
  expect(offered().join()).toBe('gtransfer Olga,demote Olga,gkick Olga,gtransfer Mo,promote Mo,gkick Mo');
  expect(textsOf('.soc-leave, .soc-billboard-msg, .soc-realm-tag')).toEqual([`- ${MARKUP}`, MARKUP, 'Disband Guild']);
  expect([find<HTMLInputElement>('[data-field=gmotd]').value, find('img')]).toEqual([MARKUP, null]);
});

it('keeps typed text, focus, suggestions and untouched rows through the news', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { world, tell } = openGuild('leader', [member('Me', 'leader')]);
  const field = (name: string) => find<HTMLInputElement>(`[data-field=${name}]`);
  const press = (key: string) => field('ginvite').dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));
  field('gmotd').value = 'half a thou';
  field('ginvite').focus();
  field('ginvite').value = 'aL';
  field('ginvite').dispatchEvent(new Event('input', { bubbles: true }));
  await vi.advanceTimersByTimeAsync(500);
  press('ArrowUp');

  // The second member changes the footer too.
  tell({ member: member('Mo', 'member') });
  const ownRow = find('.soc-row');
  tell({ people: [{ name: 'Mo', status: 'combat' }], guild: { motd: 'Other words' } });
  await vi.advanceTimersByTimeAsync(500);
  expect(ownRow.isConnected).toBe(true);
  expect(find('.soc-dot.combat')).not.toBeNull();
  expect([field('gmotd').value, field('ginvite').value]).toEqual(['half a thou', 'aL']);
  expect(document.activeElement).toBe(field('ginvite'));
  expect(textsOf('.soc-sugg-item b')).toEqual(['Al', 'Alma']);
  expect(textsOf('.soc-sugg-item.active b')).toEqual(['Alma']);

  press('Escape');
  press('Enter');
  await vi.advanceTimersByTimeAsync(0);
  expect(world.guildInvite).toHaveBeenCalledExactlyOnceWith('Al');
  expect(field('ginvite').value).toBe('');
});

it('offers the leader of a raid the moves for which there is room', () => {
  const party = (raid: boolean, ...groups: number[]) =>
    ({ leader: 0, raid, members: groups.map((group, pid) => ({ pid, group, hp: 1, mhp: 3 })) }) as PartyInfoView;
  expect([4, 5].map((size) => raidGroupsModel(party(false, ...Array(size).fill(1)), 0).canConvert)).toEqual([
    false,
    true,
  ]);
  const { canUnconvert, groups } = raidGroupsModel(party(true, 1, 2, 2, 2, 2, 2), 0);
  expect([canUnconvert, groups.map(({ members }) => members[0].moveTo), groups[0].members[0].hpPct]).toEqual([
    false,
    [null, 1],
    33,
  ]);
  expect(raidGroupsModel(party(true, 1, 2), 1).groups[1].members[0].moveTo).toBeNull();
});

it.each([
  ['below, as high as it gets', 100, 300, false, 210],
  ['above, where there is more room', 200, 90, true, 200],
  ['below, where there is little on both sides', 40, 90, false, 90],
  ['below, at its least height', 10, 20, false, 80],
])('the list of names stands %s', (_, above, below, up, height) => {
  const field = { top: 500, bottom: 530 };
  expect(placeList({ top: 500 - above - 3, bottom: 530 + below + 3 }, field)).toEqual({ up, height });
});
