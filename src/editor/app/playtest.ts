// Into the map: the game page takes it up from the session's storage, once.

import type { Kal7ArcMapProjection } from '../../game/content/kal7/arc/projection';
import { translate } from '../../game/language/translate';
import { PLAYTEST_KEY, type PlaytestHandoff } from '../../game/start/playtest/playtestRecord';
import { type MapWorldContent, mapDocumentToWorldContent } from '../document/worldContent';
import { chooseFile } from '../kit/files';
import { mergeAnchorsIntoProjections } from '../model/anchorPlans';
import { registerUploadedAssets, uploadedAssetId, uploadedLabel } from '../palette/assetCatalog';
import { errorKeyOf, isSignedIn, uploadEditorAsset } from '../persistence/editorApi';
import type { EditorApp } from './editorApp';
import { choosePlaceAsset, isFree } from './placements';

const GAME_PAGE = '/';
const MOST_BYTES = 8 * 1024 * 1024;

export function playtestContent({ map, quests, questProjections }: EditorApp): MapWorldContent {
  const projections: Kal7ArcMapProjection[] = mergeAnchorsIntoProjections(quests.snapshotDocument(), questProjections);
  return { ...mapDocumentToWorldContent(map), kal7ArcMapProjections: projections };
}

export function playtest(app: EditorApp): void {
  if (!isFree(app)) return;
  if (app.dirty) app.io.draftSave(app.map);
  app.toasts.info(translate('editor.status.playtestLaunch'));
  const { seed } = app.map.meta;
  const hero = { seed, playerClass: 'warrior', playerName: translate('editor.playtestPlayerName') };
  if (!writePlaytestHandoff(playtestContent(app), hero)) app.toasts.error(translate('editor.status.playtestFailed'));
}

/** The new tab begins with a copy of this one's session storage; ours must not start a second play test. */
export function writePlaytestHandoff(
  content: MapWorldContent,
  hero: Pick<PlaytestHandoff, 'seed' | 'playerClass' | 'playerName'>,
): boolean {
  const handoff: PlaytestHandoff = { content, ...hero, gameProfile: 'kal7-gameplay-port' };
  try {
    sessionStorage.setItem(PLAYTEST_KEY, JSON.stringify(handoff));
    const opened = window.open(GAME_PAGE, '_blank');
    sessionStorage.removeItem(PLAYTEST_KEY);
    return opened !== null;
  } catch {
    return false;
  }
}

export async function uploadAsset(app: EditorApp): Promise<void> {
  if (!isSignedIn()) return;
  const file = await chooseFile('.glb,model/gltf-binary');
  if (!file) return;
  const { toasts } = app;
  if (!file.name.toLowerCase().endsWith('.glb')) return toasts.error(translate('editor.upload.notGlb'));
  if (file.size > MOST_BYTES) return toasts.error(translate('editor.upload.tooLarge'));
  toasts.info(translate('editor.upload.uploading'));
  try {
    const { asset, existing } = await uploadEditorAsset(file, file.name.slice(0, -'.glb'.length));
    registerUploadedAssets([asset]);
    const assetId = uploadedAssetId(asset.sha256);
    const name = uploadedLabel(asset);
    choosePlaceAsset(app, assetId, name);
    app.setTool('place');
    app.palette.showUploaded(assetId);
    toasts.success(
      existing ? translate('editor.upload.uploadedExisting') : translate('editor.upload.uploaded', { name }),
    );
  } catch (error) {
    toasts.error(translate(errorKeyOf(error)));
  }
}
