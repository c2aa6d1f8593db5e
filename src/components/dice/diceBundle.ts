// Everything that needs the 3D library, in one bundle that is loaded for the first roll.
export { Dice3DView } from './three/Dice3DView';
export { PresetDice3DView } from './three/PresetDice3DView';
