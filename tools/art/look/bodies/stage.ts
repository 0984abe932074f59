// Runs in the page: many small pictures of bodies on one canvas, put together and posed by the game's own code.
import {
  ACESFilmicToneMapping,
  CircleGeometry,
  Color,
  DirectionalLight,
  HemisphereLight,
  MathUtils,
  Mesh,
  MeshBasicMaterial,
  MeshStandardMaterial,
  PerspectiveCamera,
  Scene,
  Vector3,
  WebGLRenderer,
} from 'three';
import { sanitizeAppearance } from '../../../../src/game/content/models/appearance';
import { weaponModelUrl } from '../../../../src/game/content/models/weaponModels';
import { CharacterVisual } from '../../../../src/render/characters/characterVisual';
import { skinUrl, visualAssetCheck } from '../../../../src/render/characters/definitions';
import { fetchModels, fetchSkin } from '../../../../src/render/characters/modelStore';
import { createMotionState } from '../../../../src/render/characters/motion/motionState';
import type { Sheet, Shot } from './shots';

/**
 * Renders each shot on one small WebGL canvas and copies it to its cell on a large 2D canvas,
 * which is returned as a PNG data URL. For each shot, posed loads and freezes a body, then
 * drawSheet frames, lights, draws and disposes of it. Renderer, lights and scene are shared, so
 * whatever one shot changes on them is set anew for the next. Sheets must be drawn one after
 * another, because the renderer's size is set once for each.
 */
const FIELD_OF_VIEW = 18;

const renderer = new WebGLRenderer({ antialias: true, preserveDrawingBuffer: true });
renderer.toneMapping = ACESFilmicToneMapping;
renderer.shadowMap.enabled = true;

const sun = new DirectionalLight(0xffe8c4, 3.1);
sun.position.set(-3, 5, 4);
sun.castShadow = true;
Object.assign(sun.shadow.camera, { left: -2, right: 2, top: 2.5, bottom: -2 });
const ground = new Mesh(
  new CircleGeometry(2.2, 32).rotateX(-Math.PI / 2),
  new MeshStandardMaterial({ color: 0x6f9040 }),
);
ground.receiveShadow = true;
const sky = new HemisphereLight(0xcfe2f5, 0x9a9670, 2.1);
// Night shots are dimmed from this kept value; dimming the current intensity would make each night
// shot darker than the last.
for (const light of [sun, sky]) light.userData.day = light.intensity;
const scene = new Scene().add(sun, ground, sky);
/**
 * A basic material takes no light, which makes the outlines flat black.
 */
const ink = new MeshBasicMaterial({ color: 0 });

async function posed({
  key,
  color = 0xffffff,
  skin = 0,
  held = [],
  app,
  worn = {},
  stowed,
  weaponSkin,
  clip = 'Idle',
  time = 0.1,
  yaw = 30,
}: Shot): Promise<CharacterVisual> {
  const [mainhand = null, offhand = null] = held;
  // Whatever must be loaded is awaited before the constructor, which can't wait by itself.
  await visualAssetCheck(key, mainhand, offhand);
  const url = skinUrl(key, skin);
  if (url) await fetchSkin(url);
  const visual = new CharacterVisual(key, color, skin, mainhand, null, offhand, { app: sanitizeAppearance(app), worn });
  visual.setWeaponStowed(stowed ?? false);
  if (weaponSkin) {
    await fetchModels([weaponModelUrl(weaponSkin)]);
    visual.setWeaponSkin(weaponSkin);
    await visual.weaponLit;
  }
  visual.update(0, createMotionState(), true);
  visual.poseFreeze(clip === 'Attack' ? [clip, '1H_Melee_Attack_Chop'] : [clip], time);
  // Far enough for what drifts and twinkles to be on its way.
  if (weaponSkin) visual.update(2.4, createMotionState(), false);
  visual.root.rotation.y = MathUtils.degToRad(yaw);
  return visual;
}

async function drawSheet({ columns, cell: [width, height], shots }: Sheet): Promise<string> {
  const canvas = Object.assign(document.createElement('canvas'), {
    width: columns * width,
    height: Math.ceil(shots.length / columns) * height,
  });
  const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
  const camera = new PerspectiveCamera(FIELD_OF_VIEW, width / height, 0.3, 60);
  renderer.setSize(width, height);
  for (const [i, shot] of shots.entries()) {
    const visual = await posed(shot);
    scene.add(visual.root);
    const middle = new Vector3(0, 0, 0);
    // A body of 2.5 metres hovering at 0.5 gets a picture 3.6 metres tall. One of 1.5 metres would
    // need only 1.8 and stays at 2.3, so small bodies keep a common scale.
    const tall = shot.face
      ? visual.headPosition(middle) * 3
      : Math.max(shot.tall ?? 2.3, (visual.height + (visual.def.hover ?? 0)) * 1.2);
    // With the aim at 43% of the height, about 7% of the picture is left below the feet.
    if (!shot.face) middle.y = tall * 0.43;
    // The distance at which the field of view spans tall metres: for 2.3 it is 1.15 / tan 9°,
    // about 7.3 metres. The polar angle is measured from straight up, so 80 looks down by 10
    // degrees.
    camera.position
      .setFromSphericalCoords(
        tall / 2 / Math.tan(MathUtils.degToRad(FIELD_OF_VIEW / 2)),
        MathUtils.degToRad(shot.face ? 86 : 80),
        0,
      )
      .add(middle);
    camera.lookAt(middle);
    ground.visible = !shot.outline;
    scene.overrideMaterial = shot.outline ? ink : null;
    for (const light of [sun, sky]) light.intensity = light.userData.day * (shot.night ? 0.12 : 1);
    scene.background = new Color(shot.outline ? 0xffffff : shot.night ? 0x10142a : 0xa9c4d4);
    renderer.render(scene, camera);
    const [x, y] = [(i % columns) * width, Math.floor(i / columns) * height];
    // Copied at once, since the next shot is rendered over the same canvas.
    pen.drawImage(renderer.domElement, x, y);
    pen.fillText(shot.label ?? '', x + 4, y + 12);
    visual.dispose();
  }
  return canvas.toDataURL('image/png');
}

// Names in a module can't be reached from outside it, so the function is put on the window.
Object.assign(window, { drawSheet });
