// Audio effects for voices. This file is plain JavaScript, because it runs in the thread of the speech engine, which
// has no compiler.

const RATE = 16_000;
/** Number of samples that are analysed together, and number of coefficients of the linear prediction. */
const [FRAME, ORDER] = [400, 18];

/** The noise is always the same, so that a voice speaks a text in the same way each time. */
function createNoise() {
  let state = 22_222;
  return () => {
    state = (state * 16_807) % 2_147_483_647;
    return (state / 2_147_483_647) * 2 - 1;
  };
}

/** Separates speech into the filter of the mouth and the loudness of the voice (linear prediction). */
function linearPrediction(frame) {
  const autocorrelation = Array.from({ length: ORDER + 1 }, (_, lag) => {
    let sum = 0;
    for (let i = lag; i < frame.length; i++) sum += frame[i] * frame[i - lag];
    return sum;
  });
  let error = autocorrelation[0] * 1.0001 + 1e-9;
  let filter = [1];
  for (let i = 1; i <= ORDER; i++) {
    let sum = 0;
    for (let j = 0; j < i; j++) sum += filter[j] * autocorrelation[i - j];
    const reflection = -sum / error;
    filter = Array.from({ length: i + 1 }, (_, j) => (filter[j] ?? 0) + reflection * (filter[i - j] ?? 0));
    error *= 1 - reflection * reflection;
  }
  return { filter, loudness: Math.sqrt(Math.max(0, error) / frame.length) };
}

/** Makes a voice whisper, by replacing the sound of the vocal cords by noise. */
function whisper(sound) {
  const noise = createNoise();
  const output = new Float32Array(sound.length + FRAME);
  const window = Float32Array.from({ length: FRAME }, (_, i) => 0.5 - 0.5 * Math.cos((2 * Math.PI * i) / FRAME));
  for (let start = 0; start < sound.length; start += FRAME / 2) {
    const frame = window.map((weight, i) => weight * (sound[start + i] ?? 0));
    const { filter, loudness } = linearPrediction(frame);
    const result = new Float32Array(FRAME);
    for (let i = 0; i < FRAME; i++) {
      let value = noise() * 1.7 * loudness;
      for (let j = 1; j <= Math.min(ORDER, i); j++) value -= filter[j] * result[i - j];
      result[i] = value;
      output[start + i] += value * window[i] * 1.6;
    }
  }
  return output;
}

/** Makes a voice hoarse, by weakening every second vibration by a random amount. */
function makeHoarse(sound, part, tone) {
  const noise = createNoise();
  let [phase, step, weight] = [0, 0, 1];
  return sound.map(value => {
    phase += step;
    if (phase >= 1 || !step) {
      phase %= 1;
      step = (tone / 2 / RATE) * (1 + 0.35 * noise());
      weight = 0.75 + 0.25 * noise();
    }
    const amplitude = 1 - part * weight * (0.5 - 0.5 * Math.cos(2 * Math.PI * phase));
    return Math.tanh((value / 9000) * (1 + part)) * 9000 * amplitude * (1 + part / 3);
  });
}

function addEcho(sound, part) {
  const delay = Math.round(RATE / 190);
  const result = new Float32Array(sound.length);
  for (let i = 0; i < sound.length; i++) result[i] = sound[i] + 0.62 * part * (result[i - delay] ?? 0);
  return result.map(value => value * (1 - 0.4 * part));
}

const loudnessOf = sound => Math.sqrt(sound.reduce((sum, value) => sum + value * value, 0) / sound.length) || 1;

function addEffects(samples, { rough = 0, breath = 0, metal = 0, tone = 120 }) {
  if (!rough && !breath && !metal) return samples;
  let sound = Float32Array.from(samples);
  if (rough) sound = makeHoarse(sound, rough, tone);
  if (metal) sound = addEcho(sound, metal);
  if (breath) {
    const output = whisper(sound);
    sound = sound.map((value, i) => value * (1 - breath) + output[i] * breath);
  }
  const gain = loudnessOf(samples) / loudnessOf(sound);
  return Int16Array.from(sound, value => Math.max(-32_768, Math.min(32_767, value * gain)));
}

module.exports = { addEffects };
