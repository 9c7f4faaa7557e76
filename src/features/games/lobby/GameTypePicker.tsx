/*
 * Lays a panel of providers over the lobby, five to a row, with a shadow below it that closes it
 * when pressed. The providers come from providersOf, which looks in the category of the current
 * game set. Choosing one stores a changed game set through the shared controller and then closes
 * the panel, so the parent owns whether it is open.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { RemoteImage } from '@/common/components/RemoteImage';
import { chunk } from '@/common/tools/chunk';
import { statusBarHeight, UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_FILL, HEADER_INK } from './lobbyLook';
import { providersOf } from './providersOf';
import { useSubPageController } from './SubPageContext';

/**
 * Also sets the width of a cell: 100 / 5 gives each 20%, so a last row that isn't full stays in
 * line with those above.
 */
const COLUMNS = 5;
const ONE_ROW = 120;
const ROW = 90;
/**
 * The layer begins here and gamesTop is measured from the same origin, so their difference is the
 * height to cover.
 */
const TOP = statusBarHeight + 44;
const SHADOW = AppTheme.ELECTRONIC?.electronic_shadow_color ?? 'rgba(0, 0, 0, 0.2)';

interface Props {
  /** Where the games begin: what stands above them is covered whole. */
  gamesTop: number;
  onClose: () => void;
}

/** The other providers of the category, over the list of games. */
export function GameTypePicker({ gamesTop, onClose }: Props) {
  const { siteApiRelation, currentGameSet, storeElectGameType } = useSubPageController();
  const rows = chunk(providersOf(siteApiRelation, currentGameSet), COLUMNS);
  // Five providers make one row of 120, six make two rows and 180. The panel's minHeight can still
  // raise this: with gamesTop 236 below TOP, 180 becomes 236.
  const height = rows.length > 1 ? rows.length * ROW : ONE_ROW;
  if (!rows.length) return null;
  return (
    <Pressable style={styles.layer} onPress={onClose}>
      <ScrollView
        style={[styles.panel, { height, minHeight: gamesTop - TOP }, gradientFill(HEADER_FILL, 249)]}
        contentContainerStyle={styles.rows}
      >
        {rows.map((row) => (
          <View key={`${row[0]?.apiId} ${row[0]?.apiTypeId}`} style={styles.row}>
            {row.map(({ apiId, apiTypeId, name, cover = '' }) => {
              // The stored apiId goes through Number because the strict comparison would fail for
              // one kept as text.
              const isCurrent = apiId === Number(currentGameSet.apiId);
              return (
                <AppPressable
                  key={`${apiId} ${apiTypeId}`}
                  style={styles.provider}
                  onPress={() => {
                    // The spread keeps the set's other fields, among them parentApiType, which
                    // providersOf reads first to find the category.
                    storeElectGameType({ ...currentGameSet, apiId, apiTypeId, name, cover });
                    onClose();
                  }}
                  aria-label={name}
                >
                  <View style={[styles.place, !isCurrent && styles.other]}>
                    <RemoteImage uri={cover} style={isCurrent ? styles.current : styles.cover} />
                  </View>
                  <Text style={styles.name} numberOfLines={2}>
                    {name}
                  </Text>
                </AppPressable>
              );
            })}
          </View>
        ))}
      </ScrollView>
    </Pressable>
  );
}

/**
 * A radius of half the size makes the square round: 47 gives 23.5.
 */
const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: TOP,
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 20,
    backgroundColor: SHADOW,
  },
  panel: { flexGrow: 0, maxHeight: '100%' },
  rows: { flexGrow: 1, justifyContent: 'space-around', paddingHorizontal: 10 },
  row: { flexDirection: 'row' },
  provider: { width: `${100 / COLUMNS}%`, alignItems: 'center' },
  other: { opacity: 0.5 },
  place: { height: 47, justifyContent: 'center' },
  current: circle(47),
  cover: circle(42),
  name: {
    maxWidth: '98%',
    marginTop: 5,
    fontSize: 12 * Math.min(UIMacro.WIDTH_PERCENT, 1),
    textAlign: 'center',
    color: HEADER_INK,
  },
});
