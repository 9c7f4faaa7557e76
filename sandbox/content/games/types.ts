/** `art` names what the cover shows, the main thing first. */
export type GameRow = [name: string, english: string, art: string];

export interface Provider {
  id: number;
  name: string;
  english: string;
  /** The provider's own kind of game: 1 live, 2 casino, 3 sports, 4 lottery, 5 cards, 6 e-sports. */
  apiTypeId: number;
  /** Names the look of its covers. */
  look: string;
  games: GameRow[];
}
