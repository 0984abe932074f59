// The drawer of things to place: by category, or by a word of their names.

import type { TextKey } from '../../game/language/translate';
import { translate } from '../../game/language/translate';
import { editorButton, editorElement, keepKeys } from '../kit/elements';
import { deleteUploadedAsset, errorKeyOf, isSignedIn, listUploadedAssets } from '../persistence/editorApi';
import {
  type assetCategories,
  type EditorAsset,
  editorAssetCatalog,
  forgetUploadedAsset,
  loadAssetCatalog,
  registerUploadedAssets,
  uploadedAssets,
  uploadedLabel,
} from './assetCatalog';
import { thumbnailCache, thumbnailFor } from './thumbnails';

export interface AssetPaletteHooks {
  onPick(assetId: string, label: string): void;
  /** It can't be placed any more. */
  onRemove(assetId: string): void;
  confirm(title: string, body: string): Promise<boolean>;
  toastError(text: string): void;
}

type Category = (typeof assetCategories)[number] | 'upload';
const categoryKeys = {
  foliage: 'editor.palette.foliage',
  nature: 'editor.palette.nature',
  decor: 'editor.palette.decor',
  town: 'editor.palette.town',
  dungeon: 'editor.palette.dungeon',
  upload: 'editor.palette.uploads',
} as const satisfies Record<Category, TextKey>;

export class AssetPalette {
  readonly root = editorElement('section', 'ed-palette');
  selectedAssetId: string | null = null;
  private category: Category = 'foliage';
  private filter = '';
  private isFilled = false;
  private readonly search = editorElement('input', 'ed-palette-filter');
  private readonly tabs = editorElement('div', 'ed-palette-tabs');
  private readonly tiles = editorElement('div', 'ed-palette-tiles');
  /** Only tiles in sight load their models. */
  private readonly inSight = new Set<Element>();
  private readonly watcher = new IntersectionObserver((entries) => {
    for (const { target, isIntersecting } of entries) {
      if (isIntersecting) this.inSight.add(target);
      else this.inSight.delete(target);
      if (isIntersecting) this.paint(target as HTMLElement);
    }
  });

  constructor(
    parent: HTMLElement,
    private readonly hooks: AssetPaletteHooks,
  ) {
    const { root } = this;
    root.setAttribute('aria-label', translate('editor.palette.label'));
    const { search } = this;
    search.type = 'search';
    search.placeholder = translate('editor.palette.filter');
    search.setAttribute('aria-label', search.placeholder);
    keepKeys(search);
    search.addEventListener('input', () => {
      this.filter = search.value.trim().toLowerCase();
      this.render();
    });
    const head = editorElement('div', 'ed-palette-head');
    head.append(this.tabs, search);
    root.append(head, this.tiles);
    root.hidden = true;
    parent.append(root);
  }

  setVisible(isShown: boolean): void {
    this.root.hidden = !isShown;
    if (isShown && !this.isFilled) void this.fill();
    if (!isShown) thumbnailCache.clearPending();
  }

  showUploaded(assetId: string): void {
    this.selectedAssetId = assetId;
    this.showCategory('upload');
    this.tiles.querySelector('.active')?.scrollIntoView({ block: 'nearest' });
  }

  private showCategory(category: Category): void {
    this.category = category;
    this.filter = this.search.value = '';
    this.render();
  }

  idsIn(category: string): string[] {
    return editorAssetCatalog.filter((asset) => asset.category === category).map(({ id }) => id);
  }

  /** Without them an uploaded model has no name but its hash. */
  async loadUploads(): Promise<void> {
    if (isSignedIn()) registerUploadedAssets(await listUploadedAssets().catch(() => []));
  }

  private async fill(): Promise<void> {
    this.isFilled = true;
    this.tiles.replaceChildren(editorElement('p', 'ed-muted', translate('editor.palette.loading')));
    try {
      await loadAssetCatalog();
      await this.loadUploads();
    } catch {
      this.isFilled = false;
      this.hooks.toastError(translate('editor.palette.failed'));
    }
    this.render();
  }

  private assets(): EditorAsset[] {
    const uploads = [...uploadedAssets()].map(([id, asset]) => ({
      id,
      category: 'upload',
      label: uploadedLabel(asset),
    }));
    const all = [...editorAssetCatalog, ...uploads];
    // A word is looked for everywhere, since nobody knows where a thing is filed.
    return this.filter
      ? all.filter(({ label }) => label.toLowerCase().includes(this.filter))
      : all.filter(({ category }) => category === this.category);
  }

  private render(): void {
    const categories = Object.keys(categoryKeys) as Category[];
    this.tabs.replaceChildren(
      ...categories.map((category) => {
        const choose = (): void => this.showCategory(category);
        const isActive = category === this.category && !this.filter;
        return editorButton(translate(categoryKeys[category]), choose, isActive ? 'small active' : 'small');
      }),
    );
    this.watcher.disconnect();
    this.inSight.clear();
    const assets = this.assets();
    const tiles = assets.map((asset) => this.tile(asset));
    const empty = editorElement('p', 'ed-muted', translate('editor.palette.empty'));
    this.tiles.replaceChildren(...(tiles.length > 0 ? tiles : [empty]));
    for (const tile of tiles) this.watcher.observe(tile);
  }

  private tile(asset: EditorAsset): HTMLElement {
    const { id, label, category } = asset;
    const tile = editorElement('div', id === this.selectedAssetId ? 'ed-tile active' : 'ed-tile');
    const pick = editorButton('', () => {
      this.selectedAssetId = id;
      for (const other of this.tiles.children) other.classList.toggle('active', other === tile);
      this.hooks.onPick(id, label);
    });
    pick.className = 'ed-tile-pick';
    pick.title = label;
    pick.append(editorElement('span', 'ed-tile-picture'), editorElement('span', 'ed-tile-label', label));
    tile.dataset.asset = JSON.stringify(asset);
    tile.append(pick);
    if (category === 'upload') {
      const remove = editorButton('×', () => void this.remove(id, label), 'ed-tile-remove');
      remove.title = translate('editor.palette.remove');
      remove.setAttribute('aria-label', remove.title);
      tile.append(remove);
    }
    return tile;
  }

  private paint(tile: HTMLElement): void {
    const asset: EditorAsset = JSON.parse(tile.dataset.asset ?? '{}');
    const show = (canvas: HTMLCanvasElement) => tile.querySelector('.ed-tile-picture')?.replaceChildren(canvas);
    show(thumbnailFor(asset, { isWanted: () => this.inSight.has(tile) && !this.root.hidden, onReady: show }));
  }

  private async remove(id: string, label: string): Promise<void> {
    const asset = uploadedAssets().get(id);
    const title = translate('editor.palette.remove');
    if (!asset || !(await this.hooks.confirm(title, translate('editor.palette.removeConfirm', { name: label }))))
      return;
    try {
      await deleteUploadedAsset(asset.id);
      forgetUploadedAsset(id);
      if (this.selectedAssetId === id) this.selectedAssetId = null;
      this.hooks.onRemove(id);
      this.render();
    } catch (error) {
      this.hooks.toastError(translate(errorKeyOf(error)));
    }
  }
}
