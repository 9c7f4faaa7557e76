import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { FirstUse } from '@/common/components/FirstUse';
import { CacheableImage } from '../infoWidgetKit/CacheableImage';
import { theme } from '../theme/infoTheme';

const SHOWN = 4;
const loadViewer = () => import('./DynamicImageViewer');

/** A post's pictures, the first four of them; a tap shows one at a time, as large as the screen. */
export function PictureGrid({ pictures }: { pictures: readonly string[] }) {
  const [open, setOpen] = useState<number>();
  const hidden = pictures.length - SHOWN;
  if (!pictures.length) return null;
  return (
    <View style={styles.grid}>
      {pictures.slice(0, SHOWN).map((uri, index) => (
        <AppPressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a post may show one picture twice
          key={index}
          style={styles.cell}
          onPress={() => setOpen(index)}
          aria-label={`${index + 1} / ${pictures.length}`}
        >
          <CacheableImage
            uri={uri}
            resizeMode="cover"
            style={[styles.picture, hidden > 0 && index === SHOWN - 1 && styles.dimmed]}
          />
          {hidden > 0 && index === SHOWN - 1 ? <Text style={styles.more}>{`+${hidden}`}</Text> : null}
        </AppPressable>
      ))}
      {open === undefined ? null : (
        <FirstUse load={loadViewer} props={{ pictures, first: open, onClose: () => setOpen(undefined) }} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Stretched to their row, a phone gives them half the height or none.
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 8 },
  cell: { width: '48%', aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { ...StyleSheet.absoluteFill, borderRadius: 10 },
  dimmed: { opacity: 0.2 },
  more: { fontSize: 24, fontWeight: 'bold', color: theme.themes_15 },
});
