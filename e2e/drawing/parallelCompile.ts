// Most players' browsers link programs in the background and say when they have; the one that tests run in doesn't.
// This stands in for them: a link counts as complete after some frames, or never. And as on many phones, a fragment shader
// whose uniforms take more than 224 vectors doesn't link.
import type { Object3D } from 'three';
import type { ScriptedPlayer } from '../player';

declare global {
  interface Window {
    /** The programs that a shown frame linked itself, or drew with before their link was complete, and what for. */
    lateLinks: string[];
  }
}

export const NEVER = 1e9;

/** Runs in the page, before anything else does. */
export function offerParallelCompile(frames: number): void {
  const COMPLETION_STATUS = 0x91b1;
  const FRAGMENT_VECTORS = 224;
  const proto = WebGL2RenderingContext.prototype;
  const { getExtension, getProgramParameter, linkProgram, useProgram, attachShader, shaderSource } = proto;
  const linkedAt = new WeakMap<WebGLProgram, number>();
  const names = new WeakMap<WebGLProgram, string>();
  let frame = 0;
  let isDrawing = false;
  let drawn: Object3D | null = null;
  const watched = new WeakSet<object>();
  const count = () => {
    frame++;
    requestAnimationFrame(count);
    // New graphics bring a new renderer.
    const screen = window.__game?.renderer?.screen;
    if (!screen || watched.has(screen)) return;
    watched.add(screen);
    const { webgl } = screen;
    const drawThing = webgl.renderBufferDirect;
    webgl.renderBufferDirect = (...thing) => {
      drawn = thing[4];
      drawThing.apply(webgl, thing);
    };
    const draw = screen.draw.bind(screen);
    screen.draw = () => {
      isDrawing = true;
      draw();
      isDrawing = false;
    };
  };
  requestAnimationFrame(count);
  // Behind a curtain there may be no frames, and time passes all the same.
  setInterval(() => frame++, 16);
  const isComplete = (program: WebGLProgram) => frame - (linkedAt.get(program) ?? -Infinity) >= frames;

  window.lateLinks = [];
  const isCovered = () => !document.getElementById('loading-screen')?.matches('[hidden], .fading');
  const isShownFrame = (gl: WebGL2RenderingContext) =>
    isDrawing && gl.canvas === document.getElementById('game-canvas') && !isCovered();
  const nameOf = (thing: Object3D | null): string => (thing ? thing.name || nameOf(thing.parent) : 'nothing');
  const note = (program: WebGLProgram, how: string) => {
    const entry = `${how} ${names.get(program)} for ${nameOf(drawn)}`;
    if (!window.lateLinks.includes(entry)) window.lateLinks.push(entry);
  };

  proto.getExtension = function (this: WebGL2RenderingContext, name: string) {
    if (name === 'KHR_parallel_shader_compile') return { COMPLETION_STATUS_KHR: COMPLETION_STATUS };
    return getExtension.call(this, name as 'OCULUS_multiview');
  } as typeof getExtension;
  proto.getProgramParameter = function (program, parameter) {
    if (parameter === COMPLETION_STATUS) return isComplete(program);
    return getProgramParameter.call(this, program, parameter);
  };
  proto.shaderSource = function (shader, source) {
    const taken = this.getParameter(this.MAX_FRAGMENT_UNIFORM_VECTORS) - FRAGMENT_VECTORS;
    const main = `uniform vec4 taken[${taken}];\nvoid main() {\nif (taken[int(gl_FragCoord.x)].x > 0.0) discard;`;
    const isVertex = source.includes('gl_Position');
    shaderSource.call(this, shader, isVertex ? source : source.replace('void main() {', main));
  };
  proto.attachShader = function (program, shader) {
    const [, type, name] =
      /#define SHADER_TYPE (.*)\n#define SHADER_NAME (.*)/.exec(this.getShaderSource(shader) ?? '') ?? [];
    // A copy: a part of the source would keep all of it, and the player's memory is measured, too.
    if (type) names.set(program, [...`${type} ${name}`].join(''));
    attachShader.call(this, program, shader);
  };
  proto.linkProgram = function (program) {
    linkedAt.set(program, frame);
    if (isShownFrame(this)) note(program, 'linked');
    linkProgram.call(this, program);
  };
  proto.useProgram = function (program) {
    if (program && isShownFrame(this) && !isComplete(program)) note(program, 'awaited');
    useProgram.call(this, program);
  };
}

/** What was late since the last question. */
export const takeLateLinks = ({ page }: ScriptedPlayer): Promise<string[]> =>
  page.evaluate(() => window.lateLinks.splice(0));
