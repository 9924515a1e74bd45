// A small synthesiser: slow chords, a plucked line and weather, as a 16-bit stereo WAV.
const RATE = 44100;
/**
 * Bytes before the first sample. `joinSounds` cuts off exactly this much of each piece.
 */
const HEADER = 44;

/**
 * Four chords of four note numbers for each mood, lowest first. `compose` gives each chord a
 * quarter of the time, takes the first note for the bass and picks among four for the plucked
 * line.
 */
const chords = {
  tender: [
    [57, 60, 64, 67],
    [53, 57, 60, 64],
    [48, 55, 60, 64],
    [55, 59, 62, 67],
  ],
  dark: [
    [50, 53, 57, 62],
    [46, 50, 53, 58],
    [43, 50, 55, 58],
    [45, 49, 52, 57],
  ],
  bright: [
    [60, 64, 67, 71],
    [57, 60, 64, 67],
    [53, 57, 60, 65],
    [55, 59, 62, 67],
  ],
  tense: [
    [45, 48, 52, 57],
    [45, 50, 53, 57],
    [44, 47, 52, 56],
    [45, 48, 52, 60],
  ],
};
/**
 * A palette needs an entry here, as `compose` looks up its chords by the mood found.
 */
const moods = {
  ...{gold: 'tender', crimson: 'tense', blood: 'dark', ice: 'dark', midnight: 'dark', violet: 'tender'},
  ...{teal: 'tender', rose: 'bright', sunny: 'bright', emerald: 'bright', dusk: 'tender', noir: 'tense'},
  ...{neon: 'tense', halloween: 'dark', sand: 'tender'},
};
const sounds = {
  sea: 'waves',
  forest: 'wind',
  mountains: 'wind',
  desert: 'wind',
  road: 'wind',
  castle: 'wind',
};

/**
 * Note 69 is 440 Hz and twelve notes make an octave, so 57 gives 220 Hz.
 */
const frequency = note => 440 * 2 ** ((note - 69) / 12);

/**
 * `length` counts moments, not bytes: two channels of two bytes make 4 bytes each. One second is
 * 44100 moments, 176400 bytes of samples and 176444 in all.
 */
function withHeader(length) {
  const wav = Buffer.alloc(HEADER + length * 4);
  wav.write('RIFF');
  wav.writeUInt32LE(36 + length * 4, 4);
  wav.write('WAVEfmt ', 8);
  wav.writeUInt32LE(16, 16);
  wav.writeUInt16LE(1, 20);
  wav.writeUInt16LE(2, 22);
  wav.writeUInt32LE(RATE, 24);
  wav.writeUInt32LE(RATE * 4, 28);
  wav.writeUInt16LE(4, 32);
  wav.writeUInt16LE(16, 34);
  wav.write('data', 36);
  wav.writeUInt32LE(length * 4, 40);
  return wav;
}

/** Pieces one after another. */
export function joinSounds(pieces) {
  // The pieces must have this module's format, since their own headers are dropped unread and a
  // new one states the total length.
  const samples = Buffer.concat(pieces.map(piece => piece.subarray(HEADER)));
  const wav = withHeader(samples.length / 4);
  samples.copy(wav, HEADER);
  return wav;
}

/** Every name has its own tune; palette, place and weather of an art direction set the mood. */
export function compose(name, seconds, {palette = 'noir', scene, air} = {}) {
  const mood = moods[palette];
  // Rain goes before the place: a rainy `sea` has no waves. Places not listed stay silent.
  const weather = air === 'rain' ? 'rain' : (sounds[scene] ?? '');
  const length = Math.round(seconds * RATE);
  const left = new Float32Array(length);
  const right = new Float32Array(length);
  const bar = seconds / 4;
  // The name is hashed to 32 bits as the seed, so the same name and settings give the same tune.
  let state = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7);
  // The product stays below 2^53 and is therefore exact. Results run from 0 to just under 1. An
  // additional call anywhere shifts all later choices.
  const random = () => (state = (state * 1664525 + 1013904223) >>> 0) / 4294967296;

  const tone = (note, start, duration, volume, pan, attack, partials) => {
    const pitch = frequency(note);
    const first = Math.round(start * RATE);
    // Cuts off tones that would ring beyond the end, such as the overlap of the last chord.
    const count = Math.min(length - first, Math.round(duration * RATE));
    for (let i = 0; i < count; i++) {
      const t = i / RATE;
      const shape =
        attack > 0 ? Math.min(1, t / attack) * Math.min(1, (duration - t) / attack) : Math.exp(-t * 3.2);
      let value = 0;
      partials.forEach(
        (share, k) => (value += share * Math.sin(2 * Math.PI * pitch * (k + 1) * (1 + k * 0.0006) * t)),
      );
      left[first + i] += value * shape * volume * (1 - pan);
      right[first + i] += value * shape * volume * pan;
    }
  };

  chords[mood].forEach((notes, index) => {
    notes.forEach((note, voice) =>
      tone(note, index * bar, bar * 1.15, 0.055, 0.3 + voice * 0.13, bar * 0.3, [1, 0.35, 0.16, 0.06]),
    );
    // The first note an octave lower, in the middle.
    tone(notes[0] - 12, index * bar, bar, 0.11, 0.5, 0.2, [1, 0.3]);
    for (let step = 0; step < 6; step++)
      if (random() < 0.75)
        tone(
          notes[Math.floor(random() * 4)] + 12,
          index * bar + (step * bar) / 6,
          1.4,
          0.09,
          0.25 + random() * 0.5,
          0,
          [1, 0.5, 0.22, 0.1],
        );
  });

  // Echoes turn the dry tones into a room.
  for (const [delay, share] of [
    [0.19, 0.32],
    [0.31, 0.26],
    [0.47, 0.2],
  ]) {
    const shift = Math.round(delay * RATE);
    // Each echo comes from the other side. Working forwards in place, it also picks up echoes
    // already added, so they repeat and fade.
    for (let i = shift; i < length; i++) {
      left[i] += right[i - shift] * share;
      right[i] += left[i - shift] * share * 0.9;
    }
  }

  const levels = {rain: 0.05, wind: 0.09, waves: 0.1, '': 0}[weather];
  let low = 0;
  for (let i = 0; i < length; i++) {
    const noise = random() * 2 - 1;
    // Smooths the noise: 0.03 leaves a low rumble for wind and waves, 0.45 keeps the hiss of rain.
    // The rumble is much quieter, hence the factor 4 below.
    low += (noise - low) * (weather === 'rain' ? 0.45 : 0.03);
    const swell = weather === 'rain' ? 1 : 0.55 + 0.45 * Math.sin((i / RATE) * 1.1);
    left[i] += low * levels * swell * (weather === 'rain' ? 1 : 4);
    right[i] += low * levels * swell * (weather === 'rain' ? 0.9 : 3.6);
  }

  const wav = withHeader(length);
  for (let i = 0; i < length; i++) {
    // Fades in over 0.3 seconds and out over 0.6, so that joined pieces meet in near silence
    // without a click.
    const fade = Math.min(1, i / (RATE * 0.3), (length - i) / (RATE * 0.6));
    // tanh keeps loud sums between -1 and 1, so the samples stay within 30000 and fit into 16
    // bits. The sides alternate, two bytes apart.
    for (const [side, at] of [
      [left, 0],
      [right, 2],
    ])
      wav.writeInt16LE(Math.round(Math.tanh(side[i] * 1.5) * fade * 30000), HEADER + i * 4 + at);
  }
  return wav;
}
