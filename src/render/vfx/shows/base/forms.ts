// The shapes of solid things. A form is declared once; each renderer builds its own mesh of it, and frees that.
import {
  type BufferGeometry,
  Color,
  ConeGeometry,
  CylinderGeometry,
  Float32BufferAttribute,
  IcosahedronGeometry,
  OctahedronGeometry,
  SphereGeometry,
  TorusGeometry,
} from 'three';
import { mergeGeometries } from 'three/addons/utils/BufferGeometryUtils.js';

export interface Form {
  readonly index: number;
  /** How many can be seen at once. */
  readonly most: number;
  /** It hides what lies behind it, itself too. */
  readonly opaque: boolean;
  build(): BufferGeometry;
}

/** Those of all modules that have been fetched. */
export const declaredForms: Form[] = [];

function declare(most: number, opaque: boolean, build: Form['build']): Form {
  const form = { index: declaredForms.length, most, opaque, build };
  declaredForms.push(form);
  return form;
}

export const clearForm = (most: number, build: Form['build']): Form => declare(most, false, build);
export const opaqueForm = (most: number, build: Form['build']): Form => declare(most, true, build);

/** With every face flat. */
export function faceted(geometry: BufferGeometry): BufferGeometry {
  const flat = geometry.index ? geometry.toNonIndexed() : geometry;
  flat.computeVertexNormals();
  return flat;
}

/** Gives it a colour of its own under the paint, and lets it thin out along its height. */
export function shaded(geometry: BufferGeometry, colour = 0xffffff, densityAt = (_y: number) => 1): BufferGeometry {
  const { r, g, b } = new Color(colour);
  const { position } = geometry.attributes;
  const shades = Array.from({ length: position.count }, (_, k) => [r, g, b, densityAt(position.getY(k))]);
  return geometry.setAttribute('aShade', new Float32BufferAttribute(shades.flat(), 4));
}

export function joined(...parts: BufferGeometry[]): BufferGeometry {
  return mergeGeometries(
    parts.map((part) => {
      const flat = (part.index ? part.toNonIndexed() : part).deleteAttribute('uv');
      return flat.hasAttribute('aShade') ? flat : shaded(flat);
    }),
  );
}

// What many shows share; each has the radius 1.
export const BALL = clearForm(192, () => new SphereGeometry(1, 24, 14));
export const GEM = opaqueForm(256, () => faceted(new OctahedronGeometry(1)));
export const CRYSTAL_BALL = clearForm(48, () => faceted(new IcosahedronGeometry(1, 1)));
/** Lies in the x-y plane. */
export const HOOP = clearForm(192, () => new TorusGeometry(1, 0.04, 6, 48));
export const THICK_HOOP = clearForm(128, () => new TorusGeometry(1, 0.09, 7, 40));
/** From its foot at 0 to its point at 1, where it has thinned to nothing. */
export const PLUME = clearForm(384, () =>
  shaded(new ConeGeometry(1, 1, 12, 4, true).translate(0, 0.5, 0), 0xffffff, (y) => Math.min(1, 8 * y, 1.6 * (1 - y))),
);
/** A column of light from 0 to 1, which narrows to a fifth. */
export const COLUMN = clearForm(48, () =>
  shaded(new CylinderGeometry(0.2, 1, 1, 18, 6, true).translate(0, 0.5, 0), 0xffffff, (y) => 1 - y * y),
);
