// What makes a voice more than high or low. Plain JavaScript, as it runs in the engine's thread.

const RATE = 16_000;
/** Of a frame in which a throat does not change, and of its resonances. */
const [FRAME, ORDER] = [400, 18];

/** The same noise each time: a voice says the same text always in the same way. */
function createNoise() {
  let state = 22_222;
  return () => {
    state = (state * 16_807) % 2_147_483_647;
    return (state / 2_147_483_647) * 2 - 1;
  };
}

/** How a throat resounds in this frame, and how loud what makes it resound is. */
function resonancesOf(frame) {
  const likeness = Array.from({ length: ORDER + 1 }, (_, lag) => {
    let sum = 0;
    for (let i = lag; i < frame.length; i++) sum += frame[i] * frame[i - lag];
    return sum;
  });
  let left = likeness[0] * 1.0001 + 1e-9;
  let filter = [1];
  for (let i = 1; i <= ORDER; i++) {
    let sum = 0;
    for (let j = 0; j < i; j++) sum += filter[j] * likeness[i - j];
    const reflection = -sum / left;
    filter = Array.from({ length: i + 1 }, (_, j) => (filter[j] ?? 0) + reflection * (filter[i - j] ?? 0));
    left *= 1 - reflection * reflection;
  }
  return { filter, loudness: Math.sqrt(Math.max(0, left) / frame.length) };
}

/** What is said without a voice: air hisses through the same throat. */
function whispered(sound) {
  const noise = createNoise();
  const air = new Float32Array(sound.length + FRAME);
  const window = Float32Array.from({ length: FRAME }, (_, i) => 0.5 - 0.5 * Math.cos((2 * Math.PI * i) / FRAME));
  for (let start = 0; start < sound.length; start += FRAME / 2) {
    const frame = window.map((weight, i) => weight * (sound[start + i] ?? 0));
    const { filter, loudness } = resonancesOf(frame);
    const heard = new Float32Array(FRAME);
    for (let i = 0; i < FRAME; i++) {
      let value = noise() * 1.7 * loudness;
      for (let j = 1; j <= Math.min(ORDER, i); j++) value -= filter[j] * heard[i - j];
      heard[i] = value;
      air[start + i] += value * window[i] * 1.6;
    }
  }
  return air;
}

/** Every other swing of the voice is weaker, and none quite like the one before. */
function roughened(sound, part, tone) {
  const noise = createNoise();
  let [phase, step, weight] = [0, 0, 1];
  return sound.map(value => {
    phase += step;
    if (phase >= 1 || !step) {
      phase %= 1;
      step = (tone / 2 / RATE) * (1 + 0.35 * noise());
      weight = 0.75 + 0.25 * noise();
    }
    const swing = 1 - part * weight * (0.5 - 0.5 * Math.cos(2 * Math.PI * phase));
    return Math.tanh((value / 9000) * (1 + part)) * 9000 * swing * (1 + part / 3);
  });
}

/** Rings in a pipe. */
function ringing(sound, part) {
  const pipe = Math.round(RATE / 190);
  const heard = new Float32Array(sound.length);
  for (let i = 0; i < sound.length; i++) heard[i] = sound[i] + 0.62 * part * (heard[i - pipe] ?? 0);
  return heard.map(value => value * (1 - 0.4 * part));
}

const loudnessOf = sound => Math.sqrt(sound.reduce((sum, value) => sum + value * value, 0) / sound.length) || 1;

/** The samples as somebody with such a throat says them, as loud as before. */
function coloured(samples, { rough = 0, breath = 0, metal = 0, tone = 120 }) {
  if (!rough && !breath && !metal) return samples;
  let sound = Float32Array.from(samples);
  if (rough) sound = roughened(sound, rough, tone);
  if (metal) sound = ringing(sound, metal);
  if (breath) {
    const air = whispered(sound);
    sound = sound.map((value, i) => value * (1 - breath) + air[i] * breath);
  }
  const gain = loudnessOf(samples) / loudnessOf(sound);
  return Int16Array.from(sound, value => Math.max(-32_768, Math.min(32_767, value * gain)));
}

module.exports = { coloured };
