import { Fragment, useSyncExternalStore } from 'react';
import { AppToast } from '@/core/overlay/AppToast';
import { overlayHost } from '@/core/overlay/overlayHost';
import { AppToastView } from './AppToastView';

AppToast.setView(AppToastView);

/** Draws what the overlay host holds; stands once, above the navigation. */
export function OverlayView() {
  const entries = useSyncExternalStore(overlayHost.subscribe, overlayHost.entries);
  return entries.map(({ key, view }) => <Fragment key={key}>{view}</Fragment>);
}
