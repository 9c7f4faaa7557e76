import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import type { Columns } from '@/common/components/records/sideways';
import { SumText } from '@/common/components/SumText';
import { stringFromTimestampWithHms } from '@/common/tools/formatDate';
import { AppTheme } from '@/theme/AppTheme';
import type { Colour } from '@/theme/themeValues';
import { INK } from './recordColours';

/** A line of a cell; one that is empty takes no room. */
export interface CellLine {
  text?: string;
  colour?: Colour;
  /** Money always shows whole; names and states may be cut off. */
  isSum?: true;
  /** How many lines a long text may take; 1 unless it says otherwise. */
  wraps?: number;
}

export interface RecordColumn<Row> {
  title: string;
  width: number;
  read: (row: Row, timezone: string) => CellLine[];
}

export const sumLine = (text: string, colour?: Colour): CellLine => ({ text, colour, isSum: true });

export const ROW_HEIGHT = 64;
/** So many titles fit on a narrow screen as they are. */
const ROOMY = 4;

/** A moment as the member's clock shows it, the day over the time. */
export const dayAndTime = (moment: number | string | undefined, timezone: string): CellLine[] =>
  stringFromTimestampWithHms(moment, timezone)
    .split(' ')
    .map((text) => ({ text }));

/** The titles above a list of records. While there are none, all of them fit on the screen. */
export function tableTitles<Row>(columns: readonly RecordColumn<Row>[], isEmpty: boolean): Columns {
  return {
    width: isEmpty ? 0 : columns.reduce((sum, { width }) => sum + width, 0),
    titles: <RecordTableHeader columns={columns} noData={isEmpty} />,
    hasBar: !isEmpty,
  };
}

interface HeaderProps {
  columns: readonly Pick<RecordColumn<never>, 'title' | 'width'>[];
  noData: boolean;
}

function RecordTableHeader({ columns, noData }: HeaderProps) {
  const isTight = noData && columns.length > ROOMY;
  return (
    <View style={styles.titles}>
      {columns.map(({ title, width }) => (
        <View key={title} style={[styles.cell, { width: noData ? 0 : width }, isTight && styles.tightCell]}>
          <Text style={[styles.title, isTight && styles.tightTitle]} numberOfLines={isTight ? 3 : 2}>
            {title}
          </Text>
        </View>
      ))}
    </View>
  );
}

interface RowProps<Row> {
  item: Row;
  columns: readonly RecordColumn<Row>[];
  timezone: string;
  /** Told of the row that was tapped. Without it there is nothing more to see of a record. */
  onSubmit?: (item: Row) => void;
}

/** One record: all of it is a button, if it leads anywhere. */
export function RecordRow<Row>({ item, columns, timezone, onSubmit }: RowProps<Row>) {
  const cells = columns.map(({ title, width, read }) => (
    <View key={title} style={[styles.cell, { width }]}>
      {read(item, timezone)
        .filter(({ text }) => text)
        .map(({ text, colour = INK, isSum, wraps = 1 }, place) => {
          const look = [styles.text, { color: colour }];
          return isSum ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: a line keeps its place, and two may say the same
            <SumText key={place} style={look}>
              {text}
            </SumText>
          ) : (
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            <Text key={place} style={look} numberOfLines={wraps}>
              {text}
            </Text>
          );
        })}
    </View>
  ));
  // A keyboard moves a long or wide table by what it can reach in it.
  if (!onSubmit) {
    return (
      <View style={styles.row} tabIndex={0}>
        {cells}
      </View>
    );
  }
  return (
    <AppPressable style={styles.row} onPress={() => onSubmit(item)}>
      {cells}
    </AppPressable>
  );
}

const styles = StyleSheet.create({
  titles: { height: 45, flexDirection: 'row', backgroundColor: AppTheme.MINOR_BG_COLOR },
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppTheme.LINE_COLOR,
  },
  // On a screen wider than the table, titles and cells share what is left alike.
  cell: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 5 },
  title: { fontSize: 13, lineHeight: 17, textAlign: 'center', color: INK },
  tightCell: { paddingHorizontal: 2 },
  tightTitle: { fontSize: 11, lineHeight: 14 },
  text: { fontSize: 13, lineHeight: 18, textAlign: 'center' },
});
