import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppToast } from '@/core/overlay/AppToast';
import { overlayHost } from '@/core/overlay/overlayHost';
import { TopLayer } from '@/platform/topLayer';
import { AppToastView } from './AppToastView';

AppToast.setView(AppToastView);

/** Draws what the overlay host holds, each view in a layer of the screen's size; stands once, above the navigation. */
export function OverlayView() {
  const entries = useSyncExternalStore(overlayHost.subscribe, overlayHost.entries);
  if (!entries.length) return null;
  return (
    <TopLayer>
      {entries.map(({ key, view }) => (
        <View key={key} style={styles.layer} pointerEvents="box-none">
          {view}
        </View>
      ))}
    </TopLayer>
  );
}

const styles = StyleSheet.create({ layer: StyleSheet.absoluteFill });
