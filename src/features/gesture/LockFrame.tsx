import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { AppModal } from '@/common/components/modal/AppModal';
import { useOverlayLevel } from '@/common/components/overlay/OverlayLevel';
import { onBackButton } from '@/platform/backButton';
import { StatusBar } from '@/platform/statusBar';
import { AppTheme } from '@/theme/AppTheme';

interface Props {
  title: string;
  /** The cross at the right and the phone's back button; without it there is no way back. */
  onClose?: () => void;
  children: ReactNode;
}

function Page({ title, onClose, children }: Props) {
  return (
    <>
      <NavHeader
        transparent
        darkIcon={!AppTheme.DARKCOLOR}
        backButton={false}
        closeButton={Boolean(onClose)}
        onGoBackFn={onClose}
      >
        <Text style={styles.title} numberOfLines={1} role="heading">
          {title}
        </Text>
      </NavHeader>
      <StatusBar barStyle={AppTheme.DARKCOLOR ? 'light-content' : 'dark-content'} />
      {children}
    </>
  );
}

/** A page of the gesture lock that has a route of its own. */
export function LockRoute(props: Props) {
  const { onClose } = props;
  // A page above the lock has its own way back.
  const isFocused = useIsFocused();
  const level = useOverlayLevel();
  useEffect(
    () => (isFocused ? onBackButton(() => onClose?.(), level) : undefined),
    [isFocused, onClose, level],
  );
  return (
    <View style={styles.page}>
      <Page {...props} />
    </View>
  );
}

/** The same over the settings page. */
export function LockPanel(props: Props) {
  return (
    <AppModal
      label={props.title}
      isAnimation={false}
      avoidKeyboard={false}
      innerStyle={[styles.page, styles.panel]}
      onBack={props.onClose}
    >
      <Page {...props} />
    </AppModal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) },
  panel: { width: '100%', height: '100%', borderRadius: 0 },
  title: { fontSize: 18, textAlign: 'center', color: AppTheme.MAIN_TXT_COLOR },
});
