/*
 * Shows a D20 that can be turned by dragging, by arrow buttons or by typed angles, with its pose
 * printed below it. The three.js model itself holds the true rotation: every control goes through
 * turn, which changes the model directly. The function returned by furnish copies the pose back
 * into React state, so the readings follow the model and never drive it. Until the model has
 * loaded, the controls do nothing.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, ScrollView, StyleSheet, View } from 'react-native';
import { type Object3D, Vector3 } from 'three';
import { DiceSceneCanvas } from '@/components/dice/three/DiceSceneCanvas';
import { addD20ToScene, createD20Lights } from '@/components/dice/three/d20';
import type { DiceScene } from '@/components/dice/three/diceScene';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EditInput } from '@/components/kit/form/EditInput';
import { StyledText } from '@/components/kit/StyledText';
import { MONOSPACE_FONT } from '@/constants/monospace';
import { DevButton, DevRow } from '../DevPage';
import { normalizeAngle, parseAngle, toDegrees, toRadians } from './angles';

const VIEW = { fieldOfView: 60, from: new Vector3(0, 3, 5), at: new Vector3() };
const AXES = ['x', 'y', 'z'] as const;
type Axis = (typeof AXES)[number];
type Triple = Record<Axis, number>;

const NOWHERE: Triple = { x: 0, y: 0, z: 0 };
/** In radians, per press and per pixel of a drag. */
const STEP = 0.1;
/**
 * A drag of 10 pixels equals one press: 10 × 0.01 = 0.1 radians, about 5.7°.
 */
const PER_PIXEL = 0.01;

const written = (triple: Triple, digits: number, unit = '') =>
  AXES.map(axis => `${axis.toUpperCase()}: ${triple[axis].toFixed(digits)}${unit}`).join(', ');

export function DiceCalibration() {
  const die = useRef<Object3D>(null);
  // Where the pointer was at the last drag event, in page coordinates; null between drags. A ref,
  // as a change needs no render.
  const dragged = useRef<{ x: number; y: number }>(null);
  const [pose, setPose] = useState({ rotation: NOWHERE, position: NOWHERE });
  const [hasFailed, setFailed] = useState(false);

  // Loads the die into the stage and keeps its model for turn. The returned function compares the
  // model with the last pose each time it is called.
  async function furnish(stage: DiceScene) {
    const { model } = await addD20ToScene(stage);
    die.current = model;
    return () =>
      setPose(last => {
        // Returning the same object lets React skip the update while the die is at rest. Exact
        // comparison works because the state holds plain copies of the model's own numbers.
        const isSame = AXES.every(
          axis => last.rotation[axis] === model.rotation[axis] && last.position[axis] === model.position[axis],
        );
        // The model changes its rotation in place, so keeping that object in state instead of a
        // copy would make every comparison come out equal.
        return isSame ? last : { rotation: tripleOf(model.rotation), position: tripleOf(model.position) };
      });
  }
  // Works out all three angles from the model's current rotation, then sets them in one go.
  // Reading the model instead of pose means quick presses add up even before a render.
  const turn = (change: (angle: number, axis: Axis) => number) => {
    const rotation = die.current?.rotation;
    if (!rotation) return;
    const next = AXES.map(axis => change(rotation[axis], axis)) as [number, number, number];
    rotation.set(...next);
  };
  // Returns a press handler that moves one axis and hands the other two back unchanged.
  const step = (about: Axis, by: number) => () => turn((angle, axis) => (axis === about ? angle + by : angle));
  // Typed angles replace the current ones instead of adding to them. With toRadians as read, '90'
  // sets about 1.571; an empty or unreadable box leaves its axis as it is.
  const apply = (texts: Record<Axis, string>, read = (value: number) => value) =>
    turn((angle, axis) => {
      const value = parseAngle(texts[axis]);
      return value === undefined ? angle : read(value);
    });

  function drag({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) {
    // The first event of a drag has no earlier point, so it measures a distance of zero and the
    // die doesn't jump.
    const last = dragged.current ?? { x, y };
    dragged.current = { x, y };
    // Sideways movement turns about y and vertical movement about x: 50 pixels to the right adds
    // 0.5 to y. Page y grows downwards, so dragging down turns x the same way as the ↓ button.
    // Dragging never changes z.
    const by: Triple = { x: (y - last.y) * PER_PIXEL, y: (x - last.x) * PER_PIXEL, z: 0 };
    turn((angle, axis) => angle + by[axis]);
  }
  // Without this the next drag would start from where the last one ended and turn the die by the
  // gap.
  const letGo = () => {
    dragged.current = null;
  };
  // The model's view claims a touch at once and refuses to give it up, so a drag isn't cut short
  // by another view asking for it.
  return (
    <BodyContainer>
      <View
        style={styles.model}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={drag}
        onResponderMove={drag}
        onResponderRelease={letGo}
        onResponderTerminate={letGo}
      >
        <DiceSceneCanvas
          view={VIEW}
          lights={createD20Lights}
          furnish={furnish}
          onFail={error => {
            console.error('[Dice Load Error]', error);
            setFailed(true);
          }}
          style={styles.surface}
        />
        <View style={[styles.line, styles.across]} />
        <View style={[styles.line, styles.down]} />
        <StyledText size="small" style={[styles.mark, styles.markX]}>
          X (left/right)
        </StyledText>
        <StyledText size="small" style={[styles.mark, styles.markY]}>
          Y (up/down)
        </StyledText>
        <StyledText size="small" style={[styles.mark, styles.markZ]}>
          Z (roll)
        </StyledText>
        {hasFailed && <StyledText style={styles.failed}>The die cannot be shown here</StyledText>}
      </View>
      <ScrollView style={styles.controls} contentContainerStyle={styles.content}>
        <StyledText accessibilityRole="header" size="title">
          Drag to rotate dice
        </StyledText>
        <Reading title="Base GLB Rotation:" value={`${written(NOWHERE, 1, '°')} (original Blender orientation)`} />
        <Reading title="Position (XYZ):" value={written(pose.position, 3)} />
        <Reading title="Rotation (Radians):" value={written(pose.rotation, 3)} />
        <Reading title="Rotation (Degrees):" value={written(tripleOf(pose.rotation, toDegrees), 1, '°')} />
        <View style={styles.head}>
          <StyledText size="label">Arrow Controls (~5.7° per click)</StyledText>
          <DevButton label="Reset" onPress={() => turn(() => 0)} style={styles.small} />
        </View>
        <View style={styles.pad}>
          <Arrow label="↑" spoken="Up" onPress={step('x', -STEP)} />
          <View style={styles.padLine}>
            <Arrow label="←" spoken="Left" onPress={step('y', -STEP)} />
            <StyledText style={styles.centre}>X/Y</StyledText>
            <Arrow label="→" spoken="Right" onPress={step('y', STEP)} />
          </View>
          <Arrow label="↓" spoken="Down" onPress={step('x', STEP)} />
          <View style={styles.padLine}>
            <DevButton label="← CCW" onPress={step('z', -STEP)} style={styles.small} />
            <StyledText style={styles.centre}>Z (Roll)</StyledText>
            <DevButton label="CW →" onPress={step('z', STEP)} style={styles.small} />
          </View>
        </View>
        <Angles unit="degrees" placeholder="0" onApply={texts => apply(texts, toRadians)}>
          <DevButton label="Normalize" onPress={() => turn(normalizeAngle)} />
        </Angles>
        <Angles unit="radians" placeholder="0.000" onApply={texts => apply(texts)} />
      </ScrollView>
    </BodyContainer>
  );
}

const tripleOf = ({ x, y, z }: Triple, read = (value: number) => value): Triple => ({
  x: read(x),
  y: read(y),
  z: read(z),
});

const Reading = ({ title, value }: { title: string; value: string }) => (
  <View>
    <StyledText size="label">{title}</StyledText>
    <StyledText selectable style={styles.reading}>
      {value}
    </StyledText>
  </View>
);

const Arrow = ({ label, spoken, onPress }: { label: string; spoken: string; onPress: () => void }) => (
  <DevButton label={label} spoken={spoken} onPress={onPress} style={styles.arrow} />
);

interface AnglesProps {
  unit: 'degrees' | 'radians';
  placeholder: string;
  /**
   * Gets the raw texts; parsing and units are left to the caller.
   */
  onApply: (texts: Record<Axis, string>) => void;
  children?: React.ReactNode;
}

function Angles({ unit, placeholder, onApply, children }: AnglesProps) {
  // Each form keeps its own texts. Reset and Normalize turn the die but leave the boxes as typed.
  const [texts, setTexts] = useState({ x: '', y: '', z: '' });
  return (
    <View style={styles.angles}>
      <StyledText size="label">Manual Rotation ({unit}):</StyledText>
      <View style={styles.fields}>
        {AXES.map(axis => (
          <EditInput
            key={axis}
            title={`${axis.toUpperCase()}:`}
            value={texts[axis]}
            onChangeText={text => setTexts({ ...texts, [axis]: text })}
            inputProps={{ placeholder, keyboardType: 'numbers-and-punctuation' }}
            containerStyles={styles.field}
          />
        ))}
      </View>
      <DevRow>
        <DevButton label="Apply Rotation" onPress={() => onApply(texts)} />
        {children}
      </DevRow>
    </View>
  );
}

/**
 * The canvas, the cross lines and the axis marks take no pointer events, so drags that start on
 * them reach the view around them, which has the responder handlers.
 */
const styles = StyleSheet.create({
  model: { flex: 2, backgroundColor: '#1A1A2E' },
  surface: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  line: { position: 'absolute', backgroundColor: '#FFFFFF30', pointerEvents: 'none' },
  across: { top: '50%', left: 0, right: 0, height: 1 },
  down: { left: '50%', top: 0, bottom: 0, width: 1 },
  mark: { position: 'absolute', pointerEvents: 'none', userSelect: 'none' },
  markX: { right: 8, top: '50%', marginTop: 4 },
  markY: { left: '50%', top: 6, marginLeft: 6 },
  markZ: { left: 8, top: 6 },
  failed: { position: 'absolute', top: '40%', alignSelf: 'center' },
  controls: { flex: 1 },
  content: { gap: 12, padding: 16, paddingBottom: 48 },
  reading: { fontFamily: MONOSPACE_FONT, fontSize: 13 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  small: { flexGrow: 0 },
  pad: { alignItems: 'center', gap: 8 },
  padLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  centre: { minWidth: 56, textAlign: 'center' },
  arrow: { flexGrow: 0, width: 56 },
  angles: { gap: 8 },
  fields: { flexDirection: 'row', gap: 8 },
  field: { flex: 1, minWidth: 0 },
});
