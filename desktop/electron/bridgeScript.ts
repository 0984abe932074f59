// Runs before the scripts of each page, in a world of its own, and hands the page its one way out.
import { contextBridge, type IpcRendererEvent, ipcRenderer } from 'electron';
import { createBridge, relayOwnErrors } from '../bridge';

const bridge = createBridge({
  request: (channel, ...args) => ipcRenderer.invoke(channel, ...args),
  send: (channel, payload) => ipcRenderer.send(channel, payload),
  listen(channel, listener) {
    const take = (_: IpcRendererEvent, payload: unknown): void => listener(payload);
    ipcRenderer.on(channel, take);
    return () => void ipcRenderer.removeListener(channel, take);
  },
});
relayOwnErrors(globalThis, bridge.reportRendererError);
contextBridge.exposeInMainWorld('qelDesktop', bridge);
