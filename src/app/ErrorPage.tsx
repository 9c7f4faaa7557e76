import { StyleSheet, View } from 'react-native';
import { LMSiteInfo } from '@/core/line/currentLine';
import { StatusBar } from '@/platform/statusBar';
import { PageView } from '@/platform/webView';
import { AppTheme } from '@/theme/AppTheme';

/** A page of the site's own, asked of the line in use; the page decides what the member can do. */
function ErrorPage({ page }: { page: string }) {
  const { currentPreUrl, currentHost } = LMSiteInfo();
  const query = `domain=${encodeURIComponent(currentHost)}&device=app`;
  return (
    <View style={styles.page}>
      <StatusBar hidden />
      <PageView uri={`${currentPreUrl}__error_/${page}.html?${query}`} headers={{ Domain: currentHost }} />
    </View>
  );
}

/** Access from the member's region is restricted. */
export const Error605 = () => <ErrorPage page="605" />;
/** The site is under maintenance. */
export const Error607 = () => <ErrorPage page="607" />;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR } });
