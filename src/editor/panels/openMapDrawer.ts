// Where the author chooses a map: from this browser, from his account, or from what others have published.

import { formatDate } from '../../game/language/format';
import type { TextKey } from '../../game/language/translate';
import { translate } from '../../game/language/translate';
import { onEscape } from '../kit/dialogs';
import { editorButton, editorElement } from '../kit/elements';
import {
  deleteServerMap,
  errorKeyOf,
  fetchServerMap,
  forkServerMap,
  isSignedIn,
  listMyServerMaps,
  listPublicServerMaps,
  type ServerMap,
  type ServerMapSummary,
  setServerMapPublished,
} from '../persistence/editorApi';
import type { MapIndexEntry } from '../persistence/localMapStore';

export interface OpenMapDrawerDeps {
  listLocal(): MapIndexEntry[];
  hasDraft(): boolean;
  onOpenLocal(id: string): void;
  onOpenDraft(): void;
  onDeleteLocal(id: string): Promise<void>;
  /** Linked: later saves go to that very map. */
  onOpenServer(map: ServerMap, linked: boolean): void;
  confirm(title: string, body: string, confirmLabel: string): Promise<boolean>;
  toastError(text: string): void;
  toastSuccess(text: string): void;
}

const tabKeys = {
  local: 'editor.openDrawer.tabLocal',
  mine: 'editor.openDrawer.tabMine',
  public: 'editor.openDrawer.tabPublic',
} as const satisfies Record<string, TextKey>;
type Tab = keyof typeof tabKeys;

const shownDate = (at: number | string): string => {
  const date = new Date(at);
  return at && Number.isFinite(date.getTime()) ? formatDate(date, { dateStyle: 'medium', timeStyle: 'short' }) : '';
};
const cell = (classes: string, text = ''): HTMLElement => editorElement('div', `ed-map-cell ${classes}`.trim(), text);
const note = (text: string, classes = ''): HTMLElement => editorElement('p', `ed-drawer-note ${classes}`.trim(), text);

export class OpenMapDrawer {
  private overlay: HTMLElement | null = null;
  private stopListening = (): void => {};
  private readonly tabsEl = editorElement('div', 'ed-drawer-tabs');
  private readonly body = editorElement('div', 'ed-drawer-body');
  private tab: Tab = 'local';
  private publicPage = 1;

  constructor(
    private readonly parent: HTMLElement,
    private readonly deps: OpenMapDrawerDeps,
  ) {
    this.tabsEl.setAttribute('role', 'tablist');
  }

  get isOpen(): boolean {
    return this.overlay !== null;
  }

  open(): void {
    if (!this.overlay) {
      const title = translate('editor.openDrawer.title');
      this.overlay = editorElement('div', 'ed-modal-overlay');
      const panel = editorElement('div', 'ed-modal ed-drawer');
      panel.setAttribute('role', 'dialog');
      panel.setAttribute('aria-modal', 'true');
      panel.setAttribute('aria-label', title);
      const head = editorElement('div', 'ed-drawer-head');
      const close = editorButton(translate('editor.openDrawer.close'), () => this.close(), 'ed-drawer-close');
      head.append(editorElement('h2', 'ed-modal-title', title), close);
      panel.append(head, this.tabsEl, this.body);
      this.overlay.append(panel);
      this.overlay.addEventListener('pointerdown', (event) => {
        if (event.target === this.overlay) this.close();
      });
      this.parent.append(this.overlay);
      this.stopListening = onEscape(() => this.close());
      close.focus();
    }
    this.render();
  }

  close(): void {
    this.stopListening();
    this.overlay?.remove();
    this.overlay = null;
  }

  render(): void {
    this.tabsEl.replaceChildren(
      ...(Object.keys(tabKeys) as Tab[]).map((tab) => {
        const isChosen = tab === this.tab;
        const choose = (): void => {
          this.tab = tab;
          this.render();
        };
        const button = editorButton(translate(tabKeys[tab]), choose);
        button.className = isChosen ? 'ed-drawer-tab active' : 'ed-drawer-tab';
        button.setAttribute('role', 'tab');
        button.setAttribute('aria-selected', String(isChosen));
        return button;
      }),
    );
    if (this.tab === 'local') this.renderLocal();
    else if (this.tab === 'mine') void this.renderMine();
    else void this.renderPublic();
  }

  private renderLocal(): void {
    const { deps } = this;
    const maps = deps.listLocal();
    const hasDraft = deps.hasDraft();
    if (maps.length === 0 && !hasDraft) {
      this.body.replaceChildren(note(translate('editor.openDrawer.emptyLocal')));
      return;
    }
    const openLabel = translate('editor.openDrawer.open');
    const leaving = (act: () => void) => () => {
      act();
      this.close();
    };
    const rows = maps.map(({ id, name, updatedAt }) =>
      this.row(
        [cell('', name), cell('ed-map-muted', shownDate(updatedAt))],
        [
          editorButton(
            openLabel,
            leaving(() => deps.onOpenLocal(id)),
          ),
          this.deletion(translate('editor.openDrawer.deleteLocalConfirm', { name }), async () => {
            await deps.onDeleteLocal(id);
            if (this.tab === 'local') this.render();
          }),
        ],
      ),
    );
    if (hasDraft) {
      const cells = [cell('', translate('editor.openDrawer.draft')), cell('ed-map-muted')];
      const draft = this.row(cells, [
        editorButton(
          openLabel,
          leaving(() => deps.onOpenDraft()),
        ),
      ]);
      draft.classList.add('ed-map-draft');
      rows.unshift(draft);
    }
    this.showTable(['editor.openDrawer.colName', 'editor.openDrawer.colUpdated'], rows);
  }

  private async renderMine(): Promise<void> {
    if (!isSignedIn()) {
      this.body.replaceChildren(note(translate('editor.openDrawer.signInHint')));
      return;
    }
    const maps = await this.list('mine', listMyServerMaps());
    if (!maps) return;
    if (maps.length === 0) {
      this.body.replaceChildren(note(translate('editor.openDrawer.emptyMine')));
      return;
    }
    const rows = maps.map((map) => {
      const isPublic = map.status === 'public';
      const status = translate(isPublic ? 'editor.openDrawer.statusPublic' : 'editor.openDrawer.statusPrivate');
      const publish = (): Promise<void> =>
        this.attempt(async () => {
          await setServerMapPublished(map.id, !isPublic);
          this.deps.toastSuccess(translate(isPublic ? 'editor.status.unpublished' : 'editor.status.published'));
          if (this.tab === 'mine') this.render();
        });
      return this.row(
        [...this.nameAndDate(map), cell(isPublic ? 'ed-map-status is-public' : 'ed-map-status', status)],
        [
          this.openButton(map),
          editorButton(translate(isPublic ? 'editor.openDrawer.unpublish' : 'editor.openDrawer.publish'), publish),
          this.deletion(translate('editor.openDrawer.deleteServerConfirm', { name: map.name }), async () => {
            await deleteServerMap(map.id);
            this.deps.toastSuccess(translate('editor.status.deleted'));
            if (this.tab === 'mine') this.render();
          }),
        ],
      );
    });
    this.showTable(['editor.openDrawer.colName', 'editor.openDrawer.colUpdated', 'editor.openDrawer.colStatus'], rows);
  }

  private async renderPublic(): Promise<void> {
    const page = await this.list('public', listPublicServerMaps(this.publicPage));
    if (!page) return;
    const { rows, total, limit } = page;
    const pages = Math.max(1, Math.ceil(total / Math.max(1, limit)));
    if (rows.length === 0 && this.publicPage > pages) {
      // Maps have been withdrawn since he was on that page.
      this.publicPage = pages;
      return this.renderPublic();
    }
    if (rows.length === 0 && this.publicPage === 1) {
      this.body.replaceChildren(note(translate('editor.openDrawer.emptyPublic')));
      return;
    }
    const canFork = isSignedIn();
    this.showTable(
      ['editor.openDrawer.colName', 'editor.openDrawer.colUpdated'],
      rows.map((map) =>
        this.row(this.nameAndDate(map), [this.openButton(map), ...(canFork ? [this.forkButton(map)] : [])]),
      ),
    );
    if (pages > 1) this.body.append(this.pager(pages));
    if (!canFork) this.body.append(note(translate('editor.openDrawer.signInHint')));
  }

  private pager(pages: number): HTMLElement {
    const turn = (by: number) => () => {
      this.publicPage = Math.min(pages, Math.max(1, this.publicPage + by));
      this.render();
    };
    const pager = editorElement('div', 'ed-drawer-pager');
    const back = editorButton(translate('editor.openDrawer.prev'), turn(-1));
    const on = editorButton(translate('editor.openDrawer.next'), turn(1));
    back.disabled = this.publicPage <= 1;
    on.disabled = this.publicPage >= pages;
    pager.append(
      back,
      editorElement('span', 'ed-muted', translate('editor.openDrawer.page', { page: this.publicPage })),
      on,
    );
    return pager;
  }

  /** None once another tab is shown: its list must not be overwritten by a late answer. */
  private async list<List>(tab: Tab, answer: Promise<List>): Promise<List | null> {
    this.body.replaceChildren(note(translate('editor.openDrawer.loading')));
    const isShown = (): boolean => this.isOpen && this.tab === tab;
    try {
      const list = await answer;
      return isShown() ? list : null;
    } catch (error) {
      if (!isShown()) return null;
      const reason = note(translate(errorKeyOf(error)));
      this.body.replaceChildren(note(translate('editor.openDrawer.loadFailed'), 'ed-error'), reason);
      return null;
    }
  }

  private openButton({ id }: ServerMapSummary): HTMLElement {
    return editorButton(translate('editor.openDrawer.open'), () =>
      this.attempt(async () => {
        // Another tab may be shown by the time it comes.
        const isOwn = this.tab === 'mine';
        const map = await fetchServerMap(id);
        if (!this.isOpen) return;
        this.deps.onOpenServer(map, isOwn);
        this.close();
      }),
    );
  }

  private forkButton({ id }: ServerMapSummary): HTMLElement {
    return editorButton(translate('editor.openDrawer.fork'), () =>
      this.attempt(async () => {
        const copy = await forkServerMap(id);
        this.deps.toastSuccess(translate('editor.status.forked', { name: copy.name }));
        this.deps.onOpenServer(copy, true);
        this.close();
      }),
    );
  }

  private deletion(body: string, act: () => Promise<void>): HTMLElement {
    const label = translate('editor.openDrawer.delete');
    const ask = async (): Promise<void> => {
      if (await this.deps.confirm(label, body, label)) await this.attempt(act);
    };
    return editorButton(label, ask, 'danger');
  }

  private async attempt(act: () => Promise<void>): Promise<void> {
    try {
      await act();
    } catch (error) {
      this.deps.toastError(translate(errorKeyOf(error)));
    }
  }

  private nameAndDate({ name, updatedAt }: ServerMapSummary): HTMLElement[] {
    return [cell('', name), cell('ed-map-muted', shownDate(updatedAt))];
  }

  private row(cells: HTMLElement[], actions: HTMLElement[]): HTMLElement {
    const row = editorElement('div', 'ed-map-row');
    const last = cell('ed-map-actions');
    last.append(...actions);
    row.append(...cells, last);
    return row;
  }

  private showTable(columns: readonly TextKey[], rows: readonly HTMLElement[]): void {
    const table = editorElement('div', 'ed-map-table');
    const head = editorElement(
      'div',
      columns.length > 2 ? 'ed-map-row ed-map-head has-status' : 'ed-map-row ed-map-head',
    );
    head.append(...columns.map((column) => cell('', translate(column))), cell('ed-map-actions'));
    const body = editorElement('div', 'ed-map-rows');
    if (columns.length > 2) for (const row of rows) row.classList.add('has-status');
    body.append(...rows);
    table.append(head, body);
    this.body.replaceChildren(table);
  }
}
