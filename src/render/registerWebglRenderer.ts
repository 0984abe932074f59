// A page has few GPU contexts, and a reload doesn't give them back at once unless it is told to.

interface Registered {
  getContext?(): WebGLRenderingContext | WebGL2RenderingContext;
  forceContextLoss(): void;
  dispose(): void;
}

const renderers = new Set<Registered>();
const guarded = new WeakSet<object>();

function attempt(step: () => void): void {
  try {
    step();
  } catch {
    // One broken renderer must not keep the others from being released.
  }
}

/** A lost context answers these with null, on which the library would throw. */
function guardInfoLogGetters(gl: WebGLRenderingContext | WebGL2RenderingContext | undefined): void {
  if (!gl || guarded.has(gl)) return;
  const [programLog, shaderLog] = [gl.getProgramInfoLog, gl.getShaderInfoLog];
  gl.getProgramInfoLog = (program) => programLog.call(gl, program) ?? '';
  gl.getShaderInfoLog = (shader) => shaderLog.call(gl, shader) ?? '';
  guarded.add(gl);
}

function disposeWebglRenderers(): void {
  for (const renderer of renderers) {
    attempt(() => renderer.forceContextLoss());
    attempt(() => renderer.dispose());
  }
  renderers.clear();
}

/** A page that the browser keeps may be shown again. */
function releaseWebglOnPagehide({ persisted }: PageTransitionEvent): void {
  if (!persisted) disposeWebglRenderers();
}

/** Answers the function that takes the renderer off the list again. */
export function registerWebglRenderer(renderer: Registered): () => void {
  attempt(() => guardInfoLogGetters(renderer.getContext?.()));
  renderers.add(renderer);
  globalThis.addEventListener?.('pagehide', releaseWebglOnPagehide);
  return () => void renderers.delete(renderer);
}
