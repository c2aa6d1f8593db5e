/*
 * Shows one of two 3D samples and turns what happens into a test result. DiceSceneCanvas drives
 * it: furnish fills the stage and returns the step that turns the object, then onShown or onFail
 * reports the outcome under the key of the test.
 */
import { StyleSheet, View } from 'react-native';
import { AmbientLight, BoxGeometry, DirectionalLight, Mesh, MeshStandardMaterial, type Object3D, Vector3 } from 'three';
import { DiceSceneCanvas } from '@/components/dice/three/DiceSceneCanvas';
import { addD20ToScene } from '@/components/dice/three/d20';
import type { DiceScene } from '@/components/dice/three/diceScene';
import { StyledText } from '@/components/kit/StyledText';
import type { TestReport } from '../testReport';

/**
 * The camera sits 2 units in front of the origin, so the cube's nearest face would be 1.5 away if
 * it weren't rotated.
 */
const VIEW = { fieldOfView: 75, from: new Vector3(0, 0, 2), at: new Vector3() };
const SIZE = 300;

function lights() {
  const sun = new DirectionalLight(0xffffff, 1);
  sun.position.set(2, 2, 2);
  return [new AmbientLight(0xffffff, 0.6), sun];
}

async function placeCube(stage: DiceScene): Promise<Object3D> {
  await stage.addSurroundings();
  const cube = new Mesh(new BoxGeometry(1, 1, 1), new MeshStandardMaterial({ color: 0x6366f1 }));
  // Tilted by about 29 degrees on two axes, because a cube seen straight on looks like a flat
  // square.
  cube.rotation.set(0.5, 0.5, 0);
  stage.scene.add(cube);
  return cube;
}

async function placeModel(stage: DiceScene): Promise<Object3D> {
  const { model } = await addD20ToScene(stage);
  model.scale.setScalar(1);
  return model;
}

/**
 * The keys serve as result keys too, so renaming one also affects the row that displays its
 * result.
 */
const SCENES = {
  glScene: { title: 'GL Test Canvas (cube)', place: placeCube, done: 'The GL context and the 3D renderer work' },
  glbLoader: { title: 'GLB Model', place: placeModel, done: 'GLB loaded' },
} as const;

export function SelfTestScene({ test, report: { log, addResult } }: { test: keyof typeof SCENES; report: TestReport }) {
  const { title, place, done } = SCENES[test];
  async function furnish(stage: DiceScene) {
    log('GL context created!');
    // Awaited, so the turning step exists only once the object does.
    const thing = await place(stage);
    return () => {
      // In radians: a full turn takes about 628 calls.
      thing.rotation.y += 0.01;
    };
  }
  return (
    <View style={styles.scene}>
      <StyledText size="note">{title}</StyledText>
      <DiceSceneCanvas
        view={VIEW}
        lights={lights}
        furnish={furnish}
        onShown={() => {
          log('Animation started!');
          addResult(test, true, done);
        }}
        onFail={error => {
          const { message } = error as Error;
          log(`GL Error: ${message}`);
          addResult(test, false, message);
        }}
        style={styles.surface}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { gap: 6, alignSelf: 'center' },
  surface: { width: SIZE, height: SIZE, backgroundColor: '#1A1A3E' },
});
