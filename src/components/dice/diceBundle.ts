// Everything that needs the 3D code. It is loaded when the first die is thrown.
export { Dice3DView } from './three/Dice3DView';
export { PresetDice3DView } from './three/PresetDice3DView';
