// Runs in the page: each model from the front and from behind, beside a grey figure of a person's height.
import {
  Box3,
  CapsuleGeometry,
  CircleGeometry,
  Color,
  DirectionalLight,
  HemisphereLight,
  Mesh,
  MeshStandardMaterial,
  NeutralToneMapping,
  PerspectiveCamera,
  Scene,
  Sphere,
  Vector3,
  WebGLRenderer,
} from 'three';
import { GLTFLoader } from 'three/addons/loaders/GLTFLoader.js';
import type { ModelSheet } from './townSheets';

const FIELD_OF_VIEW = 24;
const VIEWS = [0.5, 3.7]; // radians round the model

const renderer = new WebGLRenderer({ antialias: true, preserveDrawingBuffer: true });
renderer.toneMapping = NeutralToneMapping;
const sun = new DirectionalLight(0xffefd2, 3);
const figure = new Mesh(
  new CapsuleGeometry(0.22, 1.36).translate(0, 0.9, 0),
  new MeshStandardMaterial({ color: 0x999999 }),
);
const lawn = new Mesh(new CircleGeometry(200).rotateX(-Math.PI / 2), new MeshStandardMaterial({ color: 0x6c8a42 }));
const scene = new Scene().add(sun, figure, lawn, new HemisphereLight(0xb4cef4, 0x7c7450, 2.2));
scene.background = new Color(0xb4d4ea);
const camera = new PerspectiveCamera(FIELD_OF_VIEW, 1, 0.5, 300);

async function drawSheet({ paths, columns, cell }: ModelSheet): Promise<string> {
  const sheet = document.createElement('canvas');
  sheet.width = columns * cell;
  sheet.height = Math.ceil((paths.length * VIEWS.length) / columns) * cell;
  const pen = sheet.getContext('2d') as CanvasRenderingContext2D;
  renderer.setSize(cell, cell);
  let shot = 0;
  for (const path of paths) {
    const { scene: model } = await new GLTFLoader().loadAsync(path);
    const box = new Box3().setFromObject(model);
    const { center, radius } = box.getBoundingSphere(new Sphere());
    figure.position.x = box.min.x - 0.4;
    scene.add(model);
    for (const turn of VIEWS) {
      const distance = radius / Math.tan((FIELD_OF_VIEW * Math.PI) / 360);
      camera.position.copy(new Vector3().setFromSphericalCoords(distance, 1.28, turn).add(center));
      camera.lookAt(center);
      sun.position.setFromSphericalCoords(1, 0.8, turn - 0.8);
      renderer.render(scene, camera);
      const [x, y] = [(shot % columns) * cell, Math.floor(shot++ / columns) * cell];
      pen.drawImage(renderer.domElement, x, y);
      if (turn === VIEWS[0]) pen.fillText(path.slice(path.lastIndexOf('/') + 1), x + 4, y + cell - 6);
    }
    scene.remove(model);
  }
  return sheet.toDataURL();
}

Object.assign(window, { drawSheet });
