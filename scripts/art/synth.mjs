// A small synthesiser: voices that add themselves to a track, a room, and the way into an mp3 file.
import { spawnSync } from 'node:child_process';
import { dice } from './kit.mjs';

const rate = 32000;

const steps = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
/** "F#5" to its frequency. */
export const pitch = (note) => {
  const [, letter, sharp, octave] = /^([A-G])(#?)(\d)$/.exec(note);
  return 440 * 2 ** ((steps[letter] + (sharp ? 1 : 0) + 12 * (Number(octave) - 4) - 9) / 12);
};

/** Each voice is a list of partials: times the pitch, strength, seconds until it has faded to a third. */
export const voices = {
  celesta: [
    [1, 1, 0.42],
    [2, 0.22, 0.24],
    [4.01, 0.16, 0.1],
    [8.1, 0.04, 0.04],
  ],
  marimba: [
    [1, 1, 0.2],
    [3.93, 0.2, 0.05],
    [9.2, 0.05, 0.02],
  ],
  harp: [
    [1, 1, 0.36],
    [2, 0.45, 0.22],
    [3, 0.2, 0.14],
    [4, 0.1, 0.09],
    [5, 0.05, 0.06],
  ],
  pad: [
    [1, 0.7, 0.7],
    [1.004, 0.5, 0.7],
    [2, 0.12, 0.4],
  ],
  coin: [
    [1, 1, 0.09],
    [1.51, 0.6, 0.07],
    [2.34, 0.35, 0.04],
  ],
};

export const track = (seconds) => new Float32Array(Math.round(seconds * rate));

/** After `length` seconds the note is damped, as by a hand. */
export function play(track, voice, frequency, start, strength = 1, length = Infinity) {
  const attack = voice === 'pad' ? 0.06 : 0.003;
  for (const [multiple, level, fade] of voices[voice]) {
    const turn = (2 * Math.PI * frequency * multiple) / rate;
    // What the file's rate cannot hold would come back as a false tone.
    if (turn > Math.PI * 0.9) continue;
    for (let at = Math.round(start * rate), n = 0; at < track.length; at++, n++) {
      const time = n / rate;
      const damped = Math.exp(-time / fade - Math.max(0, time - length) / 0.07);
      track[at] += strength * level * Math.min(1, time / attack) * damped * Math.sin(turn * n);
    }
  }
}

/** A breath of noise whose colour glides from one frequency to another. */
export function breathe(track, start, length, [from, to], strength) {
  const random = dice(5);
  let [low, band] = [0, 0];
  const end = Math.min(track.length, Math.round((start + length) * rate));
  for (let at = Math.round(start * rate), n = 0; at < end; at++, n++) {
    const part = n / (length * rate);
    const tune = 2 * Math.sin((Math.PI * from * (to / from) ** part) / rate);
    low += tune * band;
    band += tune * (random() * 2 - 1 - low - 0.5 * band);
    track[at] += strength * band * Math.sin(Math.PI * part) ** 2;
  }
}

/** Four echoes that never meet, mixed under the dry sound: a small warm room. */
function room(dry, amount) {
  const wet = new Float32Array(dry.length);
  for (const delay of [0.0297, 0.0371, 0.0411, 0.0437].map((time) => Math.round(time * rate))) {
    const line = new Float32Array(dry.length);
    let soft = 0;
    for (let at = 0; at < dry.length; at++) {
      soft = 0.6 * soft + 0.4 * (at < delay ? 0 : line[at - delay]);
      line[at] = dry[at] + 0.58 * soft;
      wet[at] += (line[at] - dry[at]) / 4;
    }
  }
  return dry.map((value, at) => value + amount * wet[at]);
}

/** `peak` is the loudest sample; 1 is all that a player can give. */
export function mp3(dry, { echo = 0.35, peak = 0.4 } = {}) {
  const sound = room(dry, echo);
  const loudest = sound.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  const fade = Math.min(0.25, (0.4 * sound.length) / rate) * rate;
  const pcm = sound.map((value, at) => {
    const left = Math.min(1, (sound.length - 1 - at) / fade);
    return ((value * peak) / loudest) * left ** 2;
  });
  const coder = spawnSync(
    'ffmpeg',
    `-v error -f f32le -ar ${rate} -ac 1 -i - -map_metadata -1 -id3v2_version 0 -b:a 48k -f mp3 -`.split(' '),
    { input: Buffer.from(pcm.buffer), maxBuffer: 1 << 24 },
  );
  if (coder.error)
    throw new Error('The sounds need ffmpeg with its mp3 encoder on the PATH.', { cause: coder.error });
  if (coder.status !== 0) throw new Error(`ffmpeg refused a sound: ${coder.stderr}`);
  return coder.stdout;
}
