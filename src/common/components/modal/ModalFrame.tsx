import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { onBackButton } from '@/platform/backButton';
import { useDialogKeyboard } from '@/platform/dialogKeyboard';
import { AppTheme } from '@/theme/AppTheme';
import { useOverlayLevel } from '../overlay/OverlayLevel';
import { ModalCloseIcon } from './ModalCloseIcon';
import { ModalHeader } from './ModalHeader';
import { type AnimeType, useBoxMovement } from './useBoxMovement';

const { WIDTH_PERCENT } = UIMacro;
const RADIUS = 10 * WIDTH_PERCENT;
/** So long a tap beside the box does nothing: it may have been meant for what was there before. */
const MASK_LOCK = 1000;

export interface ModalProps {
  /** What the dialog is called, where its header is no text. */
  label?: string;
  /** A text becomes the theme's title bar. */
  header?: ReactNode | (() => ReactNode);
  /** A function is given the one that closes the dialog. */
  children?: ReactNode | ((close: () => void) => ReactNode);
  closeIcon?: boolean;
  /** Anything but "default" draws the close icon lower. */
  isRizeviSign?: string;
  /** A tap beside the box closes the dialog. */
  closeOnMask?: boolean;
  /** The box has left. */
  onClose?: () => void;
  animeType?: AnimeType;
  isAnimation?: boolean;
  /** Laid over the mask. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Laid over the box and its body: height, background. */
  innerStyle?: StyleProp<ViewStyle>;
  /** Moves up for the keyboard; not wanted where the content does so itself. */
  avoidKeyboard?: boolean;
  /** What the phone's back button does; without it, the same as the ways to close that the member sees. */
  onBack?: () => void;
}

/** A dialog as it is drawn, wherever it stands. */
export function ModalFrame({
  label,
  header,
  children,
  closeIcon = false,
  isRizeviSign = 'default',
  closeOnMask = false,
  onClose,
  animeType = 'slide-up',
  isAnimation = true,
  containerStyle,
  innerStyle,
  avoidKeyboard = true,
  onBack,
}: ModalProps) {
  const keyboard = useDialogKeyboard();
  const { movement, leave } = useBoxMovement(isAnimation ? animeType : 'none', onClose);
  const [openedAt] = useState(Date.now);
  const back = useRef<() => void>(undefined);
  useEffect(() => {
    back.current = onBack ?? (closeIcon || closeOnMask ? leave : undefined);
  });
  const level = useOverlayLevel();
  // Once: whoever takes the button last has it, and that is to be the uppermost dialog.
  useEffect(() => onBackButton(() => back.current?.(), level), [level]);

  const title = typeof header === 'function' ? header() : header;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={avoidKeyboard}
      style={[styles.mask, containerStyle]}
      role="dialog"
      aria-modal
      aria-label={label ?? (typeof title === 'string' ? title : undefined)}
    >
      {closeOnMask ? (
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={() => Math.abs(Date.now() - openedAt) >= MASK_LOCK && leave()}
          role="button"
          aria-label={t('view.local.lineDetection.close')}
        />
      ) : null}
      <Animated.View
        ref={keyboard}
        style={[styles.box, innerStyle, styles.clear, isAnimation && styles.letThrough, movement]}
      >
        {typeof title === 'string' ? (
          <View style={isAnimation && styles.untouched}>
            <ModalHeader title={title} />
          </View>
        ) : (
          title
        )}
        <View style={[styles.body, title ? styles.belowHeader : styles.alone, innerStyle, styles.rest]}>
          {typeof children === 'function' ? children(leave) : children}
        </View>
        {closeIcon ? (
          <View style={[styles.letThrough, isRizeviSign !== 'default' && styles.lower]}>
            <ModalCloseIcon onPress={leave} />
          </View>
        ) : null}
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  mask: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  box: { width: 320 * WIDTH_PERCENT, borderRadius: RADIUS },
  // The body has the background; the close icon stands on the mask.
  clear: { backgroundColor: 'transparent' },
  letThrough: { pointerEvents: 'box-none' },
  untouched: { pointerEvents: 'none' },
  body: { backgroundColor: AppTheme.HOME_ITEM_BG_COLOR },
  alone: { borderRadius: RADIUS },
  belowHeader: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  // The box is as high as asked for; its body takes what header and close icon leave. A limit is the box's as well:
  // as a part of the box's own height, a phone would take it off once more.
  rest: {
    width: '100%',
    height: 'auto',
    minHeight: 0,
    maxHeight: '100%',
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 'auto',
  },
  lower: { top: 70 },
});
