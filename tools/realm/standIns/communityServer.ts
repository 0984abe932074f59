// The community's own Discord server, as a page that anybody may open.
import { html } from 'hono/html';
import type { Announcement } from '../../../src/game/sim/world/worldContext';
import { plainPage } from '../routes/plainPage';
import { openRoute } from '../routes/route';

const POSTS_KEPT = 50;

export class CommunityServerStandIn {
  /** The newest first. */
  readonly posts: Announcement[] = [];

  async post(announcement: Announcement): Promise<void> {
    this.posts.unshift(announcement);
    this.posts.length = Math.min(this.posts.length, POSTS_KEPT);
  }
}

export const communityPosts = openRoute('GET stand-ins/discord/posts', null, ({ communityServer }) => {
  const posts = communityServer?.posts ?? [];
  const lines = posts.map(({ topic, from, words }) => html`<p><b>[${topic}] ${from}</b> ${words}</p>`);
  return plainPage(200, String(html`<h1>Discord, pretended</h1>${lines}`));
});
