/*
 * Opens a recharge channel's web page under a fixed title, with the screen's own navigation handed
 * to the web view.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { HtmlView } from '@/common/components/html/HtmlView';
import { LowerInset } from '@/common/components/LowerInset';
import { TitledPage } from '@/common/components/TitledPage';
import { t } from '@/core/i18n/i18n';
import type { MainRoutes } from '@/core/navigation/routes';

/** The page of a fast-recharge channel, inside the app. */
export default function RechargeCenterPage({
  route,
  navigation,
}: NativeStackScreenProps<MainRoutes, 'rechargeCenter'>) {
  // `code` is used as the address to load, so whoever navigates here must pass a full http or
  // https one.
  return (
    <TitledPage title={t('view.local.deposit.deposit.rechargeTitle')}>
      <HtmlView
        htmlView={{ uri: route.params.code }}
        isFull
        originWhitelist={['http://*', 'https://*']}
        history={navigation}
      />
      <LowerInset />
    </TitledPage>
  );
}
