/*
 * Gives the app's toast the package's look. `toastIn` takes `ToastView` and gives back the calls
 * that show it, and `Toast` passes these on with its own two ways to show loading. Loading covers
 * the whole area with dots; the other types become a bubble of text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LoadingDots } from '@/common/components/overlay/LoadingDots';
import { TextToast } from '@/common/components/overlay/TextToast';
import { t } from '@/core/i18n/i18n';
import { type ToastViewProps, toastIn } from '@/core/overlay/AppToast';
import { screenWidth } from '@/core/screenMetrics';
import { theme } from '../theme/infoTheme';

function ToastView(props: ToastViewProps) {
  // `look` is declared further down, which works because it is read only when a toast is drawn.
  if (props.type !== 'loading') return <TextToast {...props} look={look} />;
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.veil, !props.content && styles.tint]}
      role="progressbar"
      aria-label={t('view.info.common.loading')}
    >
      <View style={[styles.box, !props.content && styles.shadow]}>
        <LoadingDots colour={theme.themes_1} />
      </View>
      {props.content ? <Text style={styles.content}>{props.content}</Text> : null}
    </View>
  );
}

/**
 * The bubble leaves at least 25 of the screen's width free, so long texts wrap.
 */
const look = StyleSheet.create({
  bubble: {
    maxWidth: screenWidth - 25,
    paddingHorizontal: 30,
    borderRadius: 25,
    backgroundColor: theme.TOAST_BG_COLOR,
  },
  text: {
    paddingVertical: 13,
    fontSize: 17,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.TOAST_TITLE_COLOR,
  },
});

/**
 * `tint` and `shadow` are used only without words. The box leaves 70 - 2 × 18.5 = 33 for the dots.
 */
const styles = StyleSheet.create({
  veil: { alignItems: 'center', justifyContent: 'center' },
  tint: { backgroundColor: 'rgba(255, 255, 255, 0.1)' },
  box: {
    width: 70,
    height: 70,
    paddingHorizontal: 18.5,
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: theme.themes_16,
  },
  shadow: { boxShadow: '0px 0px 18px rgba(0, 0, 0, 0.16)' },
  content: { marginTop: 5, fontSize: 16, color: theme.themes_15 },
});

const toast = toastIn(ToastView);

/** The app's toast in the package's look. One asked for while another is up is lost: show it from `close`. */
export const Toast = {
  ...toast,
  // Takes no arguments, so nothing that a caller passes can end up as the content and remove the
  // tint.
  loading: () => toast.loading(),
  /** Without a tint over the page, but with words. */
  innerloading: () => toast.loading(t('view.info.common.loading')),
};
