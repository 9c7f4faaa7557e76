import { Fragment, memo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { CELL_WIDTH, ROW_HEIGHT } from './GameCell';

interface Props<Game> {
  games: readonly Game[];
  columns?: number;
  /** Draws a `GameCell`. Keep it the same while the cells should stay as they are. */
  renderGame: (game: Game) => ReactElement;
}

function Row<Game>({ games, columns = 4, renderGame }: Props<Game>) {
  return (
    <View style={styles.row}>
      {Array.from({ length: columns }, (_, place) => {
        const game = games[place];
        // biome-ignore lint/suspicious/noArrayIndexKey: a place in the row keeps its number
        return <Fragment key={place}>{game ? renderGame(game) : <View style={styles.empty} />}</Fragment>;
      })}
    </View>
  );
}

/** One row of a grid of games, as wide as its list. A last row that isn't full keeps its games to the left. */
export const GameRow = memo(
  Row,
  (one, other) =>
    one.renderGame === other.renderGame &&
    one.columns === other.columns &&
    one.games.length === other.games.length &&
    one.games.every((game, place) => game === other.games[place]),
) as typeof Row;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', height: ROW_HEIGHT },
  empty: { width: CELL_WIDTH },
});
