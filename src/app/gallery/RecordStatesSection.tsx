/*
 * Draws the same record list side by side in different loading states. Each `State` makes its own
 * page source from the table and gives it to `usePagedList`, so the lists don't affect one
 * another.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RecordList } from '@/common/components/records/RecordList';
import { usePagedList } from '@/common/components/records/usePagedList';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { AppTheme } from '@/theme/AppTheme';
import { type SampleRecord, sampleRecords } from './sampleRecords';

/**
 * The keys are captions too. `stuckAt` and `failsAt` name a page: 1 concerns the first load, while
 * 2 with a `pageSize` of 2 lets two of the four records arrive before it.
 */
const states = {
  'first load': () => sampleRecords(4, { stuckAt: 1 }),
  empty: () => sampleRecords(0),
  failed: () => sampleRecords(4, { failsAt: 1 }),
  'next page': () => sampleRecords(4, { pageSize: 2, stuckAt: 2 }),
  'next page failed': () => sampleRecords(4, { pageSize: 2, failsAt: 2 }),
  end: () => sampleRecords(2),
};

/** Every other card has a second line. */
const drawCard = ({ id, game, day }: SampleRecord) => (
  <ShadowBoxView style={styles.card}>
    <Text style={styles.text}>{`${id} ${game}`}</Text>
    {id % 2 ? null : <Text style={styles.text}>{day}</Text>}
  </ShadowBoxView>
);

function State({ name }: { name: keyof typeof states }) {
  // `states[name]` is passed uncalled, so React runs it as the initialiser, once. Calling it here
  // would make a new source on every render.
  const [pages] = useState(states[name]);
  const list = usePagedList(pages, { opensWith: {} });
  return (
    <View style={styles.state}>
      <Text style={styles.name}>{name}</Text>
      <RecordList list={list} rowHeight={44} isUneven renderRow={drawCard} />
    </View>
  );
}

/** A list of records in each of its states. */
export default function RecordStatesSection() {
  return Object.keys(states).map((name) => <State key={name} name={name as keyof typeof states} />);
}

/**
 * A card with one line takes 18 + 2 × 8 + 2 × 6 = 46, and one with an even id and two lines takes
 * 64. No single row height fits both, hence `isUneven`.
 */
const styles = StyleSheet.create({
  state: { height: 290, borderWidth: 1, borderColor: AppTheme.LINE_COLOR, borderRadius: 8 },
  name: { padding: 6, fontSize: 11, color: AppTheme.ASSIST_FONT_COLOR },
  card: {
    margin: 6,
    padding: 8,
    borderRadius: 5,
    backgroundColor: AppTheme.SECTION_COLOR,
    shadowOpacity: 0.15,
  },
  text: { fontSize: 13, lineHeight: 18, color: AppTheme.MAIN_TXT_COLOR },
});
