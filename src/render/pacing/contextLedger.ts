import { WeakRegistry } from '../../game/perf/samples';

const KINDS = ['Buffer', 'Texture', 'Program', 'Framebuffer', 'Renderbuffer', 'VertexArray'] as const;

/**
 * Notes every object made on a context, and answers the function that deletes those still alive.
 * Cached models and textures outlive a renderer, but their copies on the GPU must not: the next renderer
 * takes over the same context, knows nothing of them and would upload them all again.
 */
export function trackContextObjects(gl: WebGL2RenderingContext): () => void {
  const methods = gl as unknown as Record<string, (handle?: unknown) => unknown>;
  const releases = KINDS.map((kind) => {
    const [create, remove] = [methods[`create${kind}`], methods[`delete${kind}`]];
    // Held, what the page has forgotten would stay on the card.
    const alive = new WeakRegistry<object, true>();
    methods[`create${kind}`] = () => {
      const handle = create.call(gl) as object | null;
      if (handle) alive.set(handle, true);
      return handle;
    };
    methods[`delete${kind}`] = (handle) => {
      if (!alive.has(handle as object)) return;
      alive.delete(handle as object);
      remove.call(gl, handle);
    };
    return () => {
      for (const [handle] of alive.entries()) remove.call(gl, handle);
      methods[`create${kind}`] = create;
      methods[`delete${kind}`] = remove;
    };
  });
  return () => {
    for (const release of releases) release();
  };
}
