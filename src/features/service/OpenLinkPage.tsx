/*
 * Hands the `url` from the route's params to an `HtmlView` between the header and the lower inset,
 * with http and https as the only schemes on its whitelist.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { NavHeader } from '@/common/components/header/NavHeader';
import { HtmlView } from '@/common/components/html/HtmlView';
import { LowerInset } from '@/common/components/LowerInset';
import type { MainRoutes } from '@/core/navigation/routes';
import { AppTheme } from '@/theme/AppTheme';

/** Shows any address inside the app. */
export default function OpenLinkPage({ route, navigation }: NativeStackScreenProps<MainRoutes, 'openLink'>) {
  return (
    <View style={styles.page}>
      <NavHeader />
      <HtmlView
        htmlView={{ uri: route.params.url }}
        isFull
        originWhitelist={['http://*', 'https://*']}
        history={navigation}
      />
      <LowerInset />
    </View>
  );
}

/**
 * `flex: 1` gives the page the whole screen, so the view between header and inset has room to
 * fill.
 */
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR } });
