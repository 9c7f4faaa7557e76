/*
 * Shows a set of pictures in a modal as large as the screen, with a counter near the bottom and a
 * close button at the top right. The index is held here and handed to the pager, whose turns come
 * back through the same setter, so page and counter stay in step. An enlarged picture reports
 * itself, and that report stops the pager from scrolling while a finger drags the picture.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { AppModal } from '@/common/components/modal/AppModal';
import { Pager } from '@/common/components/pager/Pager';
import { t } from '@/core/i18n/i18n';
import { screenHeight, screenWidth, statusBarHeight } from '@/core/screenMetrics';
import { theme } from '../theme/infoTheme';
import { ZoomPicture } from './ZoomPicture';

interface Props {
  pictures: readonly string[];
  /** The one that was tapped. */
  first: number;
  /**
   * Serves the close button and the modal's own back event alike. No open flag is kept here, so
   * the owner has to unmount the viewer.
   */
  onClose: () => void;
}

/** Pictures one at a time; two fingers or two taps bring one nearer. */
export default function DynamicImageViewer({ pictures, first, onClose }: Props) {
  // Seeded once: a new `first` does not move a viewer that is already mounted.
  const [index, setIndex] = useState(first);
  const [isNear, setNear] = useState(false);
  // Counts from one, so index 0 of 4 pictures reads `1 / 4`.
  const place = `${index + 1} / ${pictures.length}`;
  return (
    <AppModal
      label={place}
      isAnimation={false}
      innerStyle={styles.page}
      avoidKeyboard={false}
      onBack={onClose}
    >
      <Pager
        width={screenWidth}
        count={pictures.length}
        index={index}
        onIndex={setIndex}
        scrollEnabled={!isNear}
        renderPage={(page) => (
          <ZoomPicture
            uri={pictures[page] ?? ''}
            width={screenWidth}
            height={screenHeight}
            onNear={setNear}
          />
        )}
      />
      <AppPressable style={styles.close} onPress={onClose} aria-label={t('view.local.lineDetection.close')}>
        <Image source={require('@/images/sportsInfo/common_btn_close01.webp')} style={styles.cross} />
      </AppPressable>
      <View style={styles.place}>
        <Text style={styles.placeText}>{place}</Text>
      </View>
    </AppModal>
  );
}

/**
 * The counter spans the full width over the picture, and `pointerEvents: 'none'` lets touches
 * through to it.
 */
const styles = StyleSheet.create({
  page: { width: '100%', height: '100%', borderRadius: 0, backgroundColor: theme.com_9 },
  close: {
    position: 'absolute',
    top: statusBarHeight + 4,
    right: 8,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 20, height: 20 },
  place: { position: 'absolute', bottom: 40, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  placeText: { fontSize: 15, color: theme.com_6 },
});
