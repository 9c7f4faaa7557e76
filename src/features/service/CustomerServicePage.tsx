import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CustomerService } from '@/api/other';
import { AppPressable } from '@/common/components/AppPressable';
import { EmptyView } from '@/common/components/empty/EmptyView';
import { useEmptyImages } from '@/common/components/empty/useEmptyImages';
import { FirstUse } from '@/common/components/FirstUse';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { GameWebView } from '@/common/components/gameView/GameWebView';
import { gradientFill } from '@/common/components/gradientFill';
import { useOverlayLevel } from '@/common/components/overlay/OverlayLevel';
import { ListLoading } from '@/common/components/records/ListNotice';
import { playWelcome } from '@/common/device/playWelcome';
import { requestReadPermission } from '@/common/device/requestReadPermission';
import { openServicePage } from '@/common/tools/openCustomerService';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { paramsOf } from '@/core/navigation/convertHistory';
import { lockPortrait } from '@/platform/orientation';
import { StatusBar } from '@/platform/statusBar';
import { useAppSelector } from '@/store/hooks';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_BAR } from '@/theme/ink';
import { askPublicAddress, type PublicAddress } from './askPublicAddress';
import { ServiceHeader } from './ServiceHeader';
import { ServiceContainer } from './serviceContainers';

const loadDeviceInfo = () => import('./ServiceDeviceInfo');

/**
 * The site's customer service: a tab, and a page that others open. Some operators' tab shows also where the service lies
 * outside the app; the way there takes a press.
 */
function ServiceView({ store: { getCustomerService, history } }: ScreenProps<typeof ServiceContainer>) {
  useLanguage();
  const username = useAppSelector(({ user }) => user.username);
  const [service, setService] = useState<CustomerService | 'unknown'>();
  const [address, setAddress] = useState<PublicAddress>({ ip: '', place: '' });
  const [isInfoOpen, setInfoOpen] = useState(false);

  const isKnown = useRef(false);
  const load = useCallback(async () => {
    if (isKnown.current) return;
    setService(undefined);
    const answer = await getCustomerService();
    // A later visit may have been answered first: its chat stays.
    if (isKnown.current) return;
    const found = answer?.code === '0' ? answer.data : undefined;
    isKnown.current = Boolean(found);
    setService(found ?? 'unknown');
  }, [getCustomerService]);
  // The tab stays for the whole run: what could not be learned is asked again at the next visit.
  useFocusEffect(useCallback(() => void load(), [load]));
  useEffect(() => {
    void playWelcome('customerService');
    void askPublicAddress().then(setAddress);
  }, []);

  const openInfo = () => {
    void requestReadPermission();
    setInfoOpen(true);
  };
  const { isInlay, customerAppUrl, customerUrl } = service && service !== 'unknown' ? service : {};
  const page = customerAppUrl || customerUrl;
  const isInside = Boolean(page && isInlay);
  const isAtLock = useOverlayLevel() === 'lock';
  // The view lets the phone turn, for the games' sake, and this tab keeps it: all others would lie down too. The lock
  // holds it upright by itself, and gives it back to the game below.
  useEffect(() => {
    if (isInside && !isAtLock) lockPortrait();
  }, [isInside, isAtLock]);
  return (
    <View style={styles.page}>
      <ServiceHeader
        hasBack={Boolean(paramsOf(history, 'customerServicePage').isBack || AppTheme.CUSTOMERHASHEADER)}
        onInfo={isInside ? openInfo : undefined}
      />
      {page && isInside ? (
        <>
          <GameWebView gameURL={page} />
          {/* The web view hides the bar for the games' sake, and what is mounted last counts. */}
          <StatusBar hidden={false} barStyle={HEADER_BAR} />
        </>
      ) : null}
      {page && !isInside ? (
        <SubmitButton
          style={styles.link}
          text={t('view.local.securityCenter.contactCustomerService')}
          onPress={() => openServicePage({ customerAppUrl, customerUrl })}
        />
      ) : null}
      {service ? null : <ListLoading />}
      {service && !page ? <NoService onRetry={service === 'unknown' ? load : undefined} /> : null}
      {isInfoOpen ? (
        <FirstUse load={loadDeviceInfo} props={{ ...address, username, onClose: () => setInfoOpen(false) }} />
      ) : null}
    </View>
  );
}

/** Either the site has no customer service, or it did not say. */
function NoService({ onRetry }: { onRetry?: () => Promise<void> }) {
  const { isCommonSport, disconnect, lm_disconnect } = useEmptyImages();
  const text = onRetry
    ? t('view.local.home.pleaseClickRetry')
    : t('view.local.customerService.notSetService');
  return (
    <AppPressable
      style={styles.empty}
      onPress={() => void onRetry?.()}
      disabled={!onRetry}
      role={onRetry && 'button'}
    >
      <EmptyView img={isCommonSport ? lm_disconnect : disconnect} text={text} />
    </AppPressable>
  );
}

export default ServiceContainer(ServiceView);

const styles = StyleSheet.create({
  page: { flex: 1, ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) },
  empty: { flex: 1 },
  link: { alignSelf: 'center', minWidth: 200, marginVertical: 'auto', paddingHorizontal: 24 },
});
