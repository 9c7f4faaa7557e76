import { Component, type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { navigation, navigationRef } from '@/core/navigation/navigation';
import { AppToast } from '@/core/overlay/AppToast';
import { overlayHost } from '@/core/overlay/overlayHost';
import { TopLayer } from '@/platform/topLayer';
import { AppToastView } from './AppToastView';

AppToast.setView(AppToastView);

const onMove = (listener: () => void) => navigationRef.addListener('state', listener);

/** Draws what the overlay host holds, each view in a layer of the screen's size; stands once, above the navigation. */
export function OverlayView() {
  const entries = useSyncExternalStore(overlayHost.subscribe, overlayHost.entries);
  // Nobody can answer a dialog there: it waits until the member is back. Toasts may still say why.
  const isClosed = useSyncExternalStore(onMove, navigation.hasErrorPage);
  const shown = entries.filter(({ onTop }) => onTop || !isClosed);
  if (!shown.length) return null;
  return (
    <TopLayer>
      {shown.map(({ key, view, onTop }) => (
        <View key={key} style={styles.layer} pointerEvents="box-none">
          <Entry
            onFault={() => {
              overlayHost.remove(key);
              if (!onTop) AppToast.error(t('view.local.error.errorToast'));
            }}
          >
            {view}
          </Entry>
        </View>
      ))}
    </TopLayer>
  );
}

/** A view that can't be drawn must not take the app along, least of all one that opens by itself at every start. */
class Entry extends Component<{ children: ReactNode; onFault: () => void }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch() {
    this.props.onFault();
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

const styles = StyleSheet.create({ layer: StyleSheet.absoluteFill });
