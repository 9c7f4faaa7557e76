/*
 * Plain data: the fishing providers and their games. The catalogue numbers the games by their
 * place, so the third row of provider 71 is game 7103.
 */
import type { Provider } from './types.ts';

/**
 * Both carry `apiTypeId` 2, like the casino, though the lobby gives them a category of their own,
 * -1. Add new games at the end: a row put in between renumbers those after it, and the lobby's
 * lists name 7101, 7104, 7202 and 7203 by number.
 */
export const fishing: Provider[] = [
  {
    id: 71,
    name: '深礁捕鱼',
    english: 'Deepreef',
    apiTypeId: 2,
    look: 'ocean',
    games: [
      ['深海巨鲨', 'Deep Shark', 'shark bubbles'],
      ['金龙捕鱼', 'Dragon Fisher', 'dragon tropical-fish'],
      ['章鱼霸主', 'Octo Lord', 'octopus crossed-swords'],
      ['珊瑚守护者', 'Reef Guard', 'tropical-fish coral'],
      ['鲸王来袭', 'Whale Attack', 'whale water-wave'],
      ['炮台大亨', 'Cannon Tycoon', 'bomb fish'],
      ['灯笼鱼深渊', 'Lantern Abyss', 'fish red-paper-lantern'],
      ['螃蟹将军', 'General Crab', 'crab shield'],
      ['飞鱼烈焰', 'Blazing Fin', 'fish fire'],
      ['宝藏鱿鱼', 'Treasure Squid', 'squid coin'],
      ['冰海捕鱼', 'Ice Fishing', 'fishing-pole snowflake'],
    ],
  },
  {
    id: 72,
    name: '潮汐船长',
    english: 'Tidecaptain',
    apiTypeId: 2,
    look: 'adventure',
    games: [
      ['船长捕鱼', "Captain's Catch", 'ship fish'],
      ['美人鱼传说', 'Mermaid Tale', 'woman-merpeople spiral-shell'],
      ['电磁河豚', 'Volt Puffer', 'blowfish high-voltage'],
      ['金蟾捕鱼', 'Toad Fisher', 'frog fish'],
      ['水母迷阵', 'Jelly Maze', 'jellyfish coral'],
      ['龙虾爆破', 'Lobster Blast', 'lobster bomb'],
      ['黄金海龟', 'Golden Turtle', 'turtle coin'],
      ['海豚快艇', 'Dolphin Jet', 'dolphin speedboat'],
      ['鳄鱼猎场', 'Croc Hunt', 'crocodile bullseye'],
      ['渔夫与金鱼', 'Old Man and Goldfish', 'fishing-pole crown'],
      ['海神三叉戟', 'Trident', 'trident-emblem water-wave'],
    ],
  },
];
