import { expect, it } from 'vitest';
import { withoutComments } from './shaderComments';

it('takes the comments out of shaders, and out of nothing else', () => {
  const code = `// Soft edges.
const shader = /* glsl */ \`
  float edge = 0.5; // of a yard
  // Only \${name} may be lit.
  color /= edge;
\`;
const address = \`https://\${host}\`;`;
  expect(withoutComments(code)).toBe(`// Soft edges.
const shader = /* glsl */ \`
  float edge = 0.5;

  color /= edge;
\`;
const address = \`https://\${host}\`;`);
});
