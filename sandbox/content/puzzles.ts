// The pictures are drawn from these tables by scripts/art/drawAccount.mjs. Measures are pixels of the picture.

export const PICTURE = { width: 620, height: 320 };
/** The piece's box; its knobs reach to the edge. */
export const PIECE = 116;

/** Where the piece has to go: its upper left corner. */
export interface Gap {
  scene: string;
  x: number;
  y: number;
}

export const gaps: Gap[] = [
  { scene: 'day', x: 226, y: 40 },
  { scene: 'day', x: 404, y: 118 },
  { scene: 'dusk', x: 318, y: 84 },
  { scene: 'dusk', x: 472, y: 150 },
  { scene: 'night', x: 268, y: 128 },
  { scene: 'night', x: 388, y: 36 },
  { scene: 'forest', x: 196, y: 96 },
  { scene: 'forest', x: 444, y: 60 },
];

/** The middle of a word, and how far it is turned. */
export type Word = [text: string, x: number, y: number, turn: number];

export interface WordPicture {
  scene: string;
  language: 'zh' | 'en';
  words: Word[];
}

export const WORDS_TO_TAP = 3;

export const wordPictures: WordPicture[] = [
  {
    scene: 'day',
    language: 'zh',
    words: [
      ['鲸', 92, 214, -14],
      ['屿', 214, 84, 18],
      ['海', 332, 232, -24],
      ['风', 438, 96, 10],
      ['帆', 548, 222, 22],
    ],
  },
  {
    scene: 'dusk',
    language: 'zh',
    words: [
      ['月', 84, 90, 20],
      ['光', 196, 226, -12],
      ['浪', 316, 108, 26],
      ['岛', 430, 236, -20],
      ['星', 540, 98, 8],
    ],
  },
  {
    scene: 'night',
    language: 'zh',
    words: [
      ['灯', 96, 232, 12],
      ['塔', 204, 96, -22],
      ['船', 322, 226, 16],
      ['鱼', 428, 104, -8],
      ['贝', 546, 218, 24],
    ],
  },
  {
    scene: 'forest',
    language: 'en',
    words: [
      ['SUN', 100, 92, -12],
      ['SEA', 214, 230, 14],
      ['OAK', 326, 92, 18],
      ['FOX', 440, 226, -16],
      ['ICE', 542, 100, 10],
    ],
  },
  {
    scene: 'day',
    language: 'en',
    words: [
      ['BAY', 92, 224, 16],
      ['FIN', 206, 88, -14],
      ['SKY', 324, 222, -18],
      ['OAR', 436, 92, 12],
      ['NET', 546, 228, -10],
    ],
  },
];
