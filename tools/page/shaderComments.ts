import type { Plugin } from 'vite';

const MARK = '/* glsl */';
/** From the mark to the shader's end, or to the first template inside it. */
const SHADERS = /(?<=\/\* glsl \*\/ )`[^`]*/g;
const COMMENTS = /[ \t]*\/\/.*/g;

export const withoutComments = (code: string): string =>
  code.replace(SHADERS, (shader) => shader.replace(COMMENTS, ''));

/** To a minifier a shader is a text like any other, and its comments would travel to every player. */
export function shaderComments(): Plugin {
  return {
    name: 'shader-comments',
    apply: 'build',
    enforce: 'pre',
    transform: { filter: { code: MARK }, handler: (code) => ({ code: withoutComments(code), map: null }) },
  };
}
