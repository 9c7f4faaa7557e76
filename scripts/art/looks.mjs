// How the covers of a provider look: its light and dark tones (taken in turn), its letters and its scenes.

const SERIF = 'Noto Serif CJK SC';
/**
 * Both families hold Chinese as well as Latin letters, so one font serves titles in either script.
 * They are looked up by name when the picture is rendered; where a family is not installed,
 * another takes its place and the lettering changes width. The posters write the sans name out
 * themselves, so a change here does not reach them.
 */
const SANS = 'Noto Sans CJK SC';

/**
 * Each tone is a pair, light before dark, and `gold` and `edge` hold two colours as well. The
 * scenes are names, and `rays` is also called directly by the posters. A look may have fewer
 * entries than its neighbours: `pitch` has one tone and one scene, so code that steps through
 * these lists must go by their length. The posters use `jewel`, `imperial` and `ocean` by name,
 * and the page pictures take the first tone of `ocean`, so reordering that list recolours them.
 */
export const looks = {
  imperial: {
    tones: [
      ['#ff5a36', '#7a0a16'],
      ['#ffb02e', '#a32408'],
      ['#e8324f', '#4d0a2e'],
      ['#35b48a', '#0b3b3c'],
    ],
    gold: ['#fff6c9', '#ffc234'],
    edge: ['#ffe9a0', '#b86a12'],
    font: SERIF,
    scenes: ['rays', 'clouds', 'arch'],
  },
  candy: {
    tones: [
      ['#ff8fc7', '#a12bc4'],
      ['#ffd05c', '#f0563f'],
      ['#7fe3ff', '#3a63e0'],
      ['#b6f36b', '#179a6b'],
    ],
    gold: ['#ffffff', '#ffe66b'],
    edge: ['#ffffff', '#ff9ed1'],
    font: SANS,
    scenes: ['bokeh', 'rays', 'stripes'],
  },
  neon: {
    tones: [
      ['#5a3df0', '#0c0a33'],
      ['#d0269c', '#200a3d'],
      ['#0aa5c9', '#091538'],
      ['#ff6a3d', '#2b0b3a'],
    ],
    gold: ['#ffffff', '#62f3ff'],
    edge: ['#62f3ff', '#c04bff'],
    font: SANS,
    scenes: ['grid', 'streaks', 'stars'],
  },
  mystic: {
    tones: [
      ['#9a6bff', '#1d1250'],
      ['#4a78ff', '#130f45'],
      ['#d56bd0', '#2a1050'],
      ['#3bb7a8', '#0e2347'],
    ],
    gold: ['#ffffff', '#d9c2ff'],
    edge: ['#e5d4ff', '#6a48c9'],
    font: SERIF,
    scenes: ['stars', 'arch', 'hills'],
  },
  safari: {
    tones: [
      ['#ffc247', '#b13d0e'],
      ['#a8d94a', '#1c6a37'],
      ['#ff9b5c', '#7d2340'],
      ['#6fd0c0', '#14545e'],
    ],
    gold: ['#fffbe0', '#ffd85c'],
    edge: ['#ffe7a6', '#94551a'],
    font: SANS,
    scenes: ['hills', 'rays', 'leaves'],
  },
  adventure: {
    tones: [
      ['#3fa9d8', '#0d2350'],
      ['#e2923b', '#4a1c10'],
      ['#52b788', '#0d3a3a'],
      ['#b25b7a', '#2b1038'],
    ],
    gold: ['#fff7d1', '#ffca4a'],
    edge: ['#f6dca0', '#7b4a1e'],
    font: SANS,
    scenes: ['hills', 'clouds', 'arch'],
  },
  jewel: {
    tones: [
      ['#3f8cff', '#101a6b'],
      ['#c13bd9', '#2b0c5c'],
      ['#11b39c', '#06394e'],
      ['#ff5574', '#560a3c'],
    ],
    gold: ['#ffffff', '#ffe07a'],
    edge: ['#fff0b5', '#c98a1c'],
    font: SANS,
    scenes: ['rays', 'bokeh', 'facets'],
  },
  ocean: {
    tones: [
      ['#2fd0ee', '#0a3f8f'],
      ['#3f8bff', '#0c2070'],
      ['#35d6b0', '#064a66'],
      ['#6a8cff', '#1b1768'],
    ],
    gold: ['#ffffff', '#a5f0ff'],
    edge: ['#d5fbff', '#1c7fc4'],
    font: SANS,
    scenes: ['waves', 'deep', 'bokeh'],
  },
  velvet: {
    tones: [
      ['#b3203f', '#24050f'],
      ['#7b3fc0', '#160a30'],
      ['#c4632a', '#2c0c0c'],
      ['#1d6fb0', '#08162f'],
    ],
    gold: ['#fff4c4', '#f0b740'],
    edge: ['#ffe5a1', '#9a6415'],
    font: SERIF,
    scenes: ['curtain', 'stage', 'rays'],
  },
  emerald: {
    tones: [
      ['#1fae72', '#04301f'],
      ['#2a9d8f', '#062b38'],
      ['#6da52b', '#123018'],
      ['#2d7fb8', '#071f36'],
    ],
    gold: ['#fffbe2', '#ffd65a'],
    edge: ['#ffecad', '#8b6a1d'],
    font: SERIF,
    scenes: ['stage', 'facets', 'arch'],
  },
  pitch: {
    tones: [['#4fc45a', '#0a4a2b']],
    gold: ['#ffffff', '#e9ff7a'],
    edge: ['#ffffff', '#1d8a46'],
    font: SANS,
    scenes: ['stage'],
  },
};
