// The community's own Discord server, as a page that anybody may open.
import { html } from 'hono/html';
import type { VoiceMember } from '../../../src/game/session/api/records';
import type { Announcement } from '../../../src/game/sim/world/worldContext';
import { plainPage } from '../routes/plainPage';
import { openRoute } from '../routes/route';

const POSTS_KEPT = 50;
const POSTS_PATH = 'stand-ins/discord/posts';

export class CommunityServerStandIn {
  /** The newest first. */
  readonly posts: Announcement[] = [];
  readonly inviteUrl = `/api/${POSTS_PATH}`;
  /** Made up, one in each state that a player can see. */
  readonly voiceChannelName = 'Hearthside';
  readonly voice: VoiceMember[] = [
    { name: 'Tilda', speaking: true, selfMute: false },
    { name: 'Osk', speaking: false, selfMute: true },
    { name: 'Marrow', speaking: false, selfMute: false },
  ];

  async post(announcement: Announcement): Promise<void> {
    this.posts.unshift(announcement);
    this.posts.length = Math.min(this.posts.length, POSTS_KEPT);
  }
}

export const communityPosts = openRoute(`GET ${POSTS_PATH}`, null, ({ communityServer }) => {
  const posts = communityServer?.posts ?? [];
  const lines = posts.map(({ topic, from, words }) => html`<p><b>[${topic}] ${from}</b> ${words}</p>`);
  return plainPage(200, String(html`<h1>Discord, pretended</h1>${lines}`));
});
