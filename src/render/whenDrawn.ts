const FENCE_POLL_MS = 10;

/** Waits without blocking: reading or showing a canvas would hold the page until the card has caught up. */
export async function whenDrawn(gl: WebGL2RenderingContext): Promise<void> {
  const fence = gl.fenceSync(gl.SYNC_GPU_COMMANDS_COMPLETE, 0);
  gl.flush();
  while (fence && gl.clientWaitSync(fence, 0, 0) === gl.TIMEOUT_EXPIRED)
    await new Promise((resume) => setTimeout(resume, FENCE_POLL_MS));
  gl.deleteSync(fence);
}
