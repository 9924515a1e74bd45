// Takes pictures of people on a transparent ground.
import * as THREE from 'three';

let renderer;
export function studioRenderer(width, height) {
  renderer ??= new THREE.WebGLRenderer({antialias: !window.rough, alpha: true, preserveDrawingBuffer: true});
  renderer.toneMapping = THREE.ACESFilmicToneMapping;
  renderer.shadowMap.enabled = !window.noshadow;
  renderer.setSize(Math.round(width), Math.round(height), false);
  renderer.setClearColor('#000000', 0);
  return renderer;
}

/** How much of the person is in the picture: height of the view, and how far below the head's middle it looks. */
const frames = {face: [4.8, 0.3], close: [6, 0.9], bust: [7.4, 1.6], waist: [10.4, 3], full: [20, 7.6]};

const mixWithWhite = color => new THREE.Color(color).lerp(new THREE.Color('#ffffff'), 0.5);

export function lights(scene, {key, rimLeft, rimRight, fill, side = -1, isDramatic = false, rim = 2.6}) {
  scene.add(new THREE.HemisphereLight(fill, '#2a1a1c', isDramatic ? 0.8 : 1.2));
  const front = new THREE.DirectionalLight(key, isDramatic ? 2.5 : 1.7);
  // Drama comes from the side and leaves half the face in the dark.
  front.position.set(side * (isDramatic ? 13 : 6), 10, isDramatic ? 8 : 14);
  front.castShadow = true;
  front.shadow.mapSize.set(2048, 2048);
  front.shadow.radius = 5;
  front.shadow.intensity = 0.6;
  Object.assign(front.shadow.camera, {left: -5, right: 5, top: 10, bottom: -4});
  front.shadow.normalBias = 0.06;
  front.shadow.bias = -0.002;
  scene.add(front);
  // A soft light by the camera, which reaches into the eyes.
  const soft = new THREE.DirectionalLight(mixWithWhite(key), isDramatic ? 0.9 : 0.7);
  soft.position.set(side * 2, -1, 20);
  scene.add(soft);
  for (const [x, color] of [
    [-10, rimLeft],
    [10, rimRight],
  ]) {
    const edge = new THREE.DirectionalLight(color, rim);
    edge.position.set(x, 7, -13);
    scene.add(edge);
  }
}

const spanOf = frame => (Array.isArray(frame) ? frame : frames[frame]);

/** Where in the picture the head is, and how large it is, as shares of the picture's height. */
export const headIn = frame => {
  const [span, below] = spanOf(frame);
  return {y: 0.5 - below / span, radius: 1.3 / span};
};

/** More points than this in one direction would only cost time. */
const LARGEST = 2600;

export function photograph(person, {width, height, frame = 'waist', turn = 0, light}) {
  const scene = new THREE.Scene();
  person.rotation.y = THREE.MathUtils.degToRad(turn);
  scene.add(person);
  lights(scene, light);
  const [span, below] = spanOf(frame);
  const head = person.userData.head.clone().applyAxisAngle(new THREE.Vector3(0, 1, 0), person.rotation.y);
  const camera = new THREE.PerspectiveCamera(16, width / height, 1, 400);
  const distance = span / 2 / Math.tan(THREE.MathUtils.degToRad(8));
  camera.position.set(head.x, head.y - below, distance);
  camera.lookAt(head.x, head.y - below, 0);
  // Taken at twice the size, strands and seams come out smooth.
  const scale = Math.min(2, LARGEST / Math.max(width, height));
  const target = studioRenderer(width * scale, height * scale);
  target.render(scene, camera);
  const picture = document.createElement('canvas');
  picture.width = Math.round(width);
  picture.height = Math.round(height);
  const g = picture.getContext('2d');
  g.imageSmoothingQuality = 'high';
  g.drawImage(target.domElement, 0, 0, picture.width, picture.height);
  scene.remove(person);
  person.traverse(part => part.geometry?.dispose());
  return picture;
}
