/*
 * Keeps a panel mounted in the overlay from the moment it opens until it has slid out again.
 * `visible` says what the owner wants, `gone` whether anything is still drawn, and one animated
 * value moves the veil and the sheet together. While the panel leaves, it takes no more touches.
 * Closing is left to the owner: a tap beside it or the back button only calls `onDismiss`.
 */
import { Fragment, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Keyboard, Pressable, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { UIMacro } from '@/core/screenMetrics';
import { onBackButton } from '@/platform/backButton';
import { useDialogKeyboard } from '@/platform/dialogKeyboard';
import { useNativeDriver } from '@/platform/nativeDriver';
import { InOverlay } from '../overlay/InOverlay';
import { useOverlayLevel } from '../overlay/OverlayLevel';

interface Props {
  visible: boolean;
  /** What the panel is called. */
  label?: string;
  /** The member tapped beside the panel or went back. */
  onDismiss?: () => void;
  children: ReactNode;
}

/** A panel that slides up from the bottom. Its children start afresh each time it opens. */
export function BottomPanel({ visible, label, onDismiss, children }: Props) {
  const [progress] = useState(() => new Animated.Value(0));
  // `opening` serves as the key of the content, so a new number discards the state of the last
  // opening, even when the panel opens again while still sliding out.
  const [{ wasVisible, opening, gone }, setState] = useState({
    wasVisible: false,
    opening: 0,
    gone: true,
  });
  // Set while rendering, so React renders again before it draws the children, and the new key is
  // there from the first frame. Storing `wasVisible` ends the repetition.
  if (visible !== wasVisible) {
    setState({ wasVisible: visible, opening: visible ? opening + 1 : opening, gone: false });
  }

  useEffect(() => {
    if (gone) return;
    if (visible) Keyboard.dismiss();
    const movement = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: 220,
      useNativeDriver,
    });
    movement.start(({ finished }) => {
      // Opening again midway stops the slide, which reports `finished` as false, so the panel is
      // not removed under the new opening.
      if (finished && !visible) setState((state) => ({ ...state, gone: true }));
    });
    return () => movement.stop();
  }, [gone, visible, progress]);

  const level = useOverlayLevel();
  // Reads the latest `onDismiss` without being a dependency, so a new callback from the owner does
  // not register the button again.
  const goBack = useEffectEvent(() => onDismiss?.());
  // Once for each opening: a dialog that opens above the panel is to keep the button.
  useEffect(() => (visible ? onBackButton(goBack, level) : undefined), [visible, level]);

  if (gone) return null;
  return (
    <InOverlay onLost={onDismiss}>
      <Fragment key={opening}>
        <Animated.View style={[styles.veil, { opacity: progress }]} pointerEvents={visible ? 'auto' : 'none'}>
          <Pressable style={StyleSheet.absoluteFill} onPress={onDismiss} aria-hidden tabIndex={-1} />
        </Animated.View>
        <Sheet progress={progress} visible={visible} label={label}>
          {children}
        </Sheet>
      </Fragment>
    </InOverlay>
  );
}

interface SheetProps extends Pick<Props, 'visible' | 'label' | 'children'> {
  progress: Animated.Value;
}

function Sheet({ progress, visible, label, children }: SheetProps) {
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  // Progress 0 puts the sheet half a screen lower and 1 in its place: on a height of 800 it moves
  // from 400 through 200 to 0.
  const translateY = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [UIMacro.SCREEN_HEIGHT / 2, 0],
  });
  return (
    <Animated.View
      ref={useDialogKeyboard(visible)}
      style={[styles.sheet, { paddingBottom: bottom, transform: [{ translateY }] }]}
      pointerEvents={visible ? 'auto' : 'none'}
      role="dialog"
      aria-modal
      aria-label={label}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  sheet: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: '#ffffff' },
});
