import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { LMSiteInfo } from '@/core/line/currentLine';
import type { RootRoutes } from '@/core/navigation/routes';
import { StatusBar } from '@/platform/statusBar';
import { PageView } from '@/platform/webView';
import { AppTheme } from '@/theme/AppTheme';

/** 605: access from the member's region is restricted. 607: the site is under maintenance. */
type Props = NativeStackScreenProps<RootRoutes, 'error605' | 'error607'>;

/** A page of the site's own, asked of the line in use; the page decides what the member can do. */
export default function ErrorPage({ route }: Props) {
  const page = route.name.slice('error'.length);
  const { currentPreUrl, currentHost } = LMSiteInfo();
  const query = `domain=${encodeURIComponent(currentHost)}&device=app`;
  return (
    <View style={styles.page}>
      <StatusBar hidden />
      <PageView uri={`${currentPreUrl}__error_/${page}.html?${query}`} headers={{ Domain: currentHost }} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR } });
