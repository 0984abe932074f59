const FENCE_POLL_MS = 10;
/** Some drivers never say that they have drawn, and no curtain may hang on that. */
const LONGEST_WAIT_MS = 30_000;

/**
 * Waits without blocking: reading or showing a canvas would hold the page until the card has caught up. Answers false when
 * it didn't within the limit.
 */
export async function whenDrawn(gl: WebGL2RenderingContext, limitMs = LONGEST_WAIT_MS): Promise<boolean> {
  const deadline = performance.now() + limitMs;
  const fence = gl.fenceSync(gl.SYNC_GPU_COMMANDS_COMPLETE, 0);
  gl.flush();
  const isDrawing = () => fence !== null && gl.clientWaitSync(fence, 0, 0) === gl.TIMEOUT_EXPIRED;
  let isLate = isDrawing();
  while (isLate && performance.now() <= deadline) {
    await new Promise((resume) => setTimeout(resume, FENCE_POLL_MS));
    // Asked after each wait: a hidden page may sleep past the limit, and the card has long been done.
    isLate = isDrawing();
  }
  gl.deleteSync(fence);
  return !isLate;
}
