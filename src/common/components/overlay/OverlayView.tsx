import { Component, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { overlayHost } from '@/core/overlay/overlayHost';
import { Layer, TopLayer } from '@/platform/topLayer';
import { AppToastView } from './AppToastView';
import { OverlayLevelContext } from './OverlayLevel';
import { isDialog, useShownEntries } from './useShownEntries';

AppToast.setView(AppToastView);

/** Draws what the overlay host holds, each view in a layer of the screen's size; stands once, above the navigation. */
export function OverlayView() {
  const { shown, dialog } = useShownEntries();
  if (!shown.length) return null;
  return (
    <TopLayer isModal={dialog >= 0}>
      {shown.map(({ key, view, level }, index) => (
        <Layer key={key} style={styles.layer} isCovered={index < dialog}>
          <Entry
            onFault={() => {
              overlayHost.remove(key);
              if (isDialog(level)) AppToast.error(t('view.local.error.errorToast'));
            }}
          >
            <OverlayLevelContext value={level.startsWith('lock') ? 'lock' : 'dialog'}>
              {view}
            </OverlayLevelContext>
          </Entry>
        </Layer>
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
