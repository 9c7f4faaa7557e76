// Composes and writes the app's sounds: node scripts/art/sounds.mjs
import { mkdir, writeFile } from 'node:fs/promises';
import { dice } from './kit.mjs';
import { breathe, mp3, pitch, play, track } from './synth.mjs';

const folder = 'src/sounds';

function click() {
  const sound = track(0.09);
  play(sound, 'marimba', 1250, 0, 1);
  play(sound, 'coin', 2500, 0, 0.12);
  return mp3(sound, { echo: 0, peak: 0.2 });
}

function saving() {
  const sound = track(1);
  const random = dice(3);
  for (let n = 0; n < 9; n++)
    play(sound, 'coin', 2300 + random() * 1700, 0.055 * n + random() * 0.03, 0.7 - n * 0.05);
  ['E5', 'G5', 'C6'].forEach((note, n) => {
    play(sound, 'celesta', pitch(note), 0.1 + n * 0.09, 0.7);
  });
  return mp3(sound);
}

function error() {
  const sound = track(0.62);
  play(sound, 'marimba', pitch('G4'), 0, 1);
  play(sound, 'marimba', pitch('D#4'), 0.15, 1);
  play(sound, 'pad', pitch('D#4'), 0.15, 0.25);
  return mp3(sound, { echo: 0.25, peak: 0.3 });
}

function newMessage() {
  const sound = track(1.1);
  play(sound, 'celesta', pitch('G5'), 0, 0.8);
  play(sound, 'celesta', pitch('D6'), 0.13, 1);
  play(sound, 'pad', pitch('G4'), 0.05, 0.2);
  return mp3(sound, { echo: 0.5 });
}

function loadMore() {
  const sound = track(0.34);
  breathe(sound, 0, 0.2, [500, 2600], 0.3);
  play(sound, 'marimba', pitch('C5'), 0.09, 0.5);
  play(sound, 'marimba', pitch('G5'), 0.15, 0.5);
  return mp3(sound, { echo: 0.2, peak: 0.2 });
}

// One welcome for each page: voice, seconds from note to note, melody and the chords under it.
// "." holds the note before; notes joined by "+" sound together.
const welcomes = [
  ['celesta', 0.12, 'E5 G5 C6 . D6 B5 . C6+E6', 'C4+G4 . . . G3+D4 . . C4+E4+G4'], // home page
  ['harp', 0.1, 'C5 E5 G5 C6 . A5 . C6+E6', 'C4+G4 . . . . F3+C4+A4 . C4+G4'], // deposit
  ['harp', 0.11, 'E6 D6 B5 G5 . B5 . C6', 'E3+B3 . . G3+D4 . . . C4+E4+G4'], // withdrawal
  ['marimba', 0.13, 'D5 G5 . B5 A5 . G5+B5', 'G3+D4 . . D4+F#4 . . G3+D4+B4'], // sharing page
  ['harp', 0.065, 'D5 F#5 A5 D6 F#6 A6 . . D6+F#6', 'D3+A3 . . . . . . . D4+F#4+A4'], // VIP page
  ['celesta', 0.12, 'F5 A5 C6 . D6 C6 . F6', 'F3+C4+A4 . . . A#3+D4 . . F3+C4+A4'], // no page of its own
  ['marimba', 0.16, 'G5 E5 . G5 C6', 'C4+E4 . . G3+D4 C4+G4'], // customer service
  ['marimba', 0.085, 'A4 C5 E5 F5 A5 C6 G5 B5 D6 C6+E6', 'A3+E4 . . F3+C4 . . G3+D4 . . C4+E4+G4'], // game loading
  ['celesta', 0.1, 'C6 E6 G6 E6 . F6 D6 . C6+E6', 'C4+G4 . . . . F4+A4 G4+B4 . C4+E4+G4'], // promotions
  ['celesta', 0.15, 'E5 B5 . G#5 . E6', 'E4+G#4+B4 . . . . E4+B4'], // inbox
];

/** Each note rings until the next one of its row has begun; the last one rings on. */
function sing(sound, voice, step, row, strength) {
  const beats = row.split(' ');
  beats.forEach((notes, n) => {
    if (notes === '.') return;
    const next = beats.findIndex((later, m) => m > n && later !== '.');
    const length = next < 0 ? Infinity : (next - n) * step + 0.05;
    for (const note of notes.split('+')) play(sound, voice, pitch(note), n * step, strength, length);
  });
}

/** A guest hears the melody alone, a little lower. */
function welcome([voice, step, melody, chords], guest) {
  const sound = track(melody.split(' ').length * step + (guest ? 0.5 : 0.8));
  sing(sound, voice, step, guest ? melody.replace(/\d/g, (octave) => octave - 1) : melody, 1);
  if (!guest) {
    sing(sound, 'pad', step, chords, 0.3);
    sing(sound, 'harp', step, chords, 0.12);
  }
  return mp3(sound, { echo: guest ? 0.2 : 0.4 });
}

const sounds = {
  a1_click_normal: click(),
  a2_saving: saving(),
  a3_error: error(),
  a4_new_message: newMessage(),
  a5_load_more: loadMore(),
};
welcomes.forEach((tune, index) => {
  const number = String(index + 1).padStart(3, '0');
  sounds[`g${number}`] = welcome(tune, false);
  sounds[`ct${number}`] = welcome(tune, true);
});

await mkdir(folder, { recursive: true });
for (const [name, data] of Object.entries(sounds)) await writeFile(`${folder}/${name}.mp3`, data);
const bytes = Object.values(sounds).reduce((sum, data) => sum + data.length, 0);
console.log(`${folder}: ${Object.keys(sounds).length} sounds, ${Math.round(bytes / 1024)} KB`);
