// Spoken lines over the speaker's head. They are page elements, so that the browser wraps their text.
import './chatBubble.css';
import { Vector3 } from 'three';
import type { Id } from '../../game/content/shared/constants';
import type { ViewportSize } from '../pacing/viewport';
import type { Stage } from '../stage';
import { projectToViewport } from './picking';

export interface BubbleOptions {
  yell?: boolean;
  /** A CSS colour. */
  border?: string;
}

const anchor = new Vector3();

export class ChatBubbles {
  private readonly bubbles = new Map<Id, { el: HTMLElement; until: number }>();

  constructor(
    private readonly host: Pick<Stage, 'views' | 'camera'> & { viewport: ViewportSize },
    private readonly layer: HTMLElement,
  ) {}

  /** One bubble a speaker: a new line replaces the last. `true` for the options means a yell. */
  show(id: Id, text: string, options: BubbleOptions | boolean = {}, seconds?: number): void {
    const { yell = false, border = '' } = typeof options === 'boolean' ? { yell: options } : options;
    const el =
      this.bubbles.get(id)?.el ??
      this.layer.appendChild(Object.assign(document.createElement('div'), { hidden: true }));
    el.className = yell ? 'chat-bubble yell' : 'chat-bubble';
    el.textContent = text;
    el.style.borderColor = border;
    this.bubbles.set(id, {
      el,
      until: performance.now() + 1000 * (seconds ?? Math.min(10, 3.5 + 0.045 * text.length)),
    });
  }

  update(): void {
    if (this.bubbles.size === 0) return;
    const { views, camera, viewport } = this.host;
    const now = performance.now();
    for (const [id, { el, until }] of this.bubbles) {
      if (now >= until) {
        el.remove();
        this.bubbles.delete(id);
        continue;
      }
      const view = views.get(id);
      if (view) anchor.copy(view.group.position).y += (view.height + view.mountLift) * view.entity.scale + 1;
      el.hidden = !view || !projectToViewport(anchor, camera, viewport);
      if (!el.hidden) el.style.transform = `translate(${Math.round(anchor.x)}px, ${Math.round(anchor.y)}px)`;
    }
  }

  dispose(): void {
    for (const { el } of this.bubbles.values()) el.remove();
    this.bubbles.clear();
  }
}
