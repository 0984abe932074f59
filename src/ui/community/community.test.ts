// @vitest-environment happy-dom
import { setImmediate } from 'node:timers/promises';
import { expect, it } from 'vitest';
import type { CommunityStatus } from '../../game/session/api/records';
import type { Entity } from '../../game/sim/world/entity';
import type { HudServices } from '../hud/services';
import { CommunityPanel } from '../windows/community/communityPanel';
import { communityPanelModel } from '../windows/community/communityPanelModel';
import { inspectBadgesHtml } from '../windows/inspect/inspectBadges';
import { cardFileName } from '../windows/playerCard/cardActions';
import { topPercentOf } from '../windows/playerCard/cardData';
import { find, MARKUP, openOver, textsOf } from '../windows/testHud';
import { CommunityHud } from './communityHud';

const answer: CommunityStatus = {
  enabled: true,
  status: {
    linked: true,
    username: MARKUP,
    avatar: 'http://elsewhere.example/a.png',
    guildMember: false,
    points: 550,
    lifetimePoints: 800,
    statusTier: 4,
    claimedSwagIds: ['wallpapers'],
    passwordSet: true,
  },
  presence: { onlineCount: -3, voiceChannelName: MARKUP, voice: [{ name: MARKUP, speaking: false, selfMute: true }] },
  inviteUrl: 'javascript:alert(1)',
};

function communityHud(showDevBadges = true): CommunityHud {
  document.body.innerHTML = '<div id="target-frame"></div>';
  return new CommunityHud({ settings: { get: () => showDevBadges } } as unknown as HudServices);
}

it('works out the panel, and shows nothing of an account while the feature is off', () => {
  const view = communityPanelModel({ ...answer, characterName: ' A b ', origin: 'https://o' });
  expect(view).toMatchObject({
    mode: 'linked',
    pointsToNext: 700,
    claimableCount: 1,
    onlineCount: 0,
    characterUrl: 'https://o/c/A%20b',
  });
  expect(view.swag.map(({ reason }) => reason)).toEqual(['claimed', 'ok', 'tier', 'tier']);
  expect(communityPanelModel({ ...answer, enabled: false, characterName: 'A' })).toMatchObject({
    mode: 'disabled',
    tiers: [],
    swag: [],
    characterUrl: null,
  });
});

it('offers to link Discord where a visit to it is possible', async () => {
  const status = async () => ({ ...answer, status: { ...answer.status, linked: false } });
  const buttons = async (hooks: object) => {
    openOver(CommunityPanel, { player: { name: 'Ann' } }, { community: { status }, ...hooks });
    await setImmediate();
    return textsOf('.dc-pitch button');
  };
  expect([await buttons({ desktop: null }), await buttons({ desktop: {} })]).toEqual([['Link Discord'], []]);
});

it("shows what comes from outside as text, and uses no address that isn't safe", async () => {
  const addresses = () =>
    [...document.querySelectorAll('[src], [href]')].map(
      (each) => each.getAttribute('src') ?? each.getAttribute('href'),
    );
  const outside = () => addresses().filter((address) => !address?.startsWith('data:image/svg'));
  openOver(CommunityPanel, { player: { name: 'Ann' } }, { community: { status: async () => answer } });
  await setImmediate();
  expect(textsOf('.dc-who b, .dc-voice-name')).toEqual([MARKUP, MARKUP]);
  expect(outside()).toEqual([`${location.origin}/c/Ann`]);

  const unit = { kind: 'player', discordTier: 2, discordName: MARKUP, discordAvatar: answer.status.avatar } as Entity;
  communityHud().updateTargetDiscordLine(unit);
  document.body.insertAdjacentHTML('beforeend', inspectBadgesHtml(unit, true, 0));
  expect([textsOf('.uf-dc-name, .inspect-badge b'), outside()]).toEqual([[MARKUP, MARKUP], []]);
});

it("repaints the target's line only when it differs, and hides it when there is nothing to show", () => {
  const hud = communityHud(false);
  const show = (fields: Partial<Entity>) => hud.updateTargetDiscordLine({ kind: 'player', ...fields } as Entity);
  show({ aiAccount: true, devTier: 2 });
  const tag = find('.uf-discord.show > .ai-tag:only-child');
  show({ aiAccount: true });
  expect(tag.isConnected).toBe(true);
  show({ devTier: 2 });
  expect(find('.uf-discord.show, .ai-tag')).toBeNull();
});

it('gives a card a standing in the better half of five or more, and a name that any disk takes', () => {
  expect(
    [
      [2, 4],
      [10, 20],
      [11, 20],
      [0, 20],
    ].map(([rank, total]) => topPercentOf({ rank, total })),
  ).toEqual([null, 50, null, null]);
  expect(['ann-7', '../A', ''].map(cardFileName)).toEqual(['ann-7-qel-card.png', '-qel-card.png', 'hero-qel-card.png']);
});
