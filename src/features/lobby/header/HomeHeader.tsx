/*
 * Puts the site's logo on the left of the bar and, on the right, what suits the visitor or member.
 * The login state from the store decides between them, so signing in or out swaps the right side
 * at once.
 */
import { StyleSheet, View } from 'react-native';
import { NavHeader } from '@/common/components/header/NavHeader';
import { RemoteImage } from '@/common/components/RemoteImage';
import { useAppSelector } from '@/store/hooks';
import { AppTheme } from '@/theme/AppTheme';
import { HeaderAuthButtons } from './HeaderAuthButtons';
import { HeaderBalanceButton } from './HeaderBalanceButton';

interface Props {
  logoUrl?: string;
  /** Opens the member's menu, the drawer on the right. */
  onMenu: () => void;
}

/** The bar at the top of the home tab. */
export function HomeHeader({ logoUrl, onMenu }: Props) {
  const isLogin = useAppSelector(({ user }) => user.isLogin);
  // Goes in where other pages have their back button. The app's name is its label, as a picture
  // alone tells a screen reader nothing.
  const logo = (
    <RemoteImage
      uri={logoUrl}
      style={styles.logo}
      resizeMode="contain"
      placeholder={false}
      accessibilityLabel={AppTheme.APP_NAME}
    />
  );
  return (
    <NavHeader backButton={logo}>
      <View style={styles.row}>
        {isLogin ? <HeaderBalanceButton onPress={onMenu} /> : <HeaderAuthButtons />}
      </View>
    </NavHeader>
  );
}

const styles = StyleSheet.create({
  logo: { width: 120, height: 40 },
  row: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
