// The updater that players get, fetching a real feed. Only its last step is written down instead of done.
import type { RequestOptions } from 'node:http';
import * as http from 'node:http';
import * as https from 'node:https';
import { join } from 'node:path';
import type { DownloadOptions } from 'builder-util-runtime';

interface LocalApp {
  version: string;
  name: string;
  cacheFolder: string;
  /** Says where the feed is, as packaging writes it. */
  configFile: string;
  onInstall: () => void;
}

export function createLocalUpdater(
  load: (name: string) => unknown,
  { version, name, cacheFolder, configFile, onInstall }: LocalApp,
) {
  const { AppImageUpdater } = load('electron-updater') as typeof import('electron-updater');
  const { HttpExecutor, configureRequestUrl, configureRequestOptions } = load(
    'builder-util-runtime',
  ) as typeof import('builder-util-runtime');

  class NodeHttpExecutor extends HttpExecutor<http.ClientRequest> {
    createRequest(options: RequestOptions, callback: (response: http.IncomingMessage) => void): http.ClientRequest {
      return (options.protocol === 'https:' ? https : http).request(options, callback);
    }

    download(url: URL, destination: string, options: DownloadOptions): Promise<string> {
      return options.cancellationToken.createPromise<string>((resolve, reject, onCancel) => {
        const request: RequestOptions = { headers: options.headers ?? undefined };
        configureRequestUrl(url, request);
        configureRequestOptions(request);
        const callback = (error: Error | null) => (error ? reject(error) : resolve(destination));
        this.doDownload(request, { destination, options, onCancel, callback, responseHandler: null }, 0);
      });
    }
  }

  class LocalUpdater extends AppImageUpdater {
    override quitAndInstall(): void {
      onInstall();
    }
  }

  // It replaces the file of this name, which is why it must have one.
  process.env.APPIMAGE ??= join(cacheFolder, 'installed.AppImage');
  const updater = new LocalUpdater(null, {
    version,
    name,
    isPackaged: true,
    appUpdateConfigPath: configFile,
    userDataPath: cacheFolder,
    baseCachePath: cacheFolder,
    whenReady: async () => {},
    relaunch() {},
    quit() {},
    onQuit() {},
  });
  Reflect.set(updater, 'httpExecutor', new NodeHttpExecutor());
  // There is no old file here from which to take what hasn't changed.
  updater.disableDifferentialDownload = true;
  return updater;
}
