/*
 * Lists the device's own address and what `device.uniqueId()` gives, in a full-screen modal. The
 * address is asked for once after mounting, so the panel shows first and that row fills in later.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { formStyles } from '@/common/components/form/FormPage';
import { FullModal } from '@/common/components/modal/FullModal';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { t } from '@/core/i18n/i18n';
import { device } from '@/platform/device';
import { ownAddress } from '@/platform/network';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

/** What names this device, for members whom customer service asks for it. */
export default function DeviceInformation({ onClose }: { onClose: () => void }) {
  const [address, setAddress] = useState('');
  // `void` keeps the promise from being returned: an effect may return only a cleanup function or
  // nothing.
  useEffect(() => void ownAddress().then(setAddress), []);
  // Built on each render, so the dashes give way to the address as soon as it is set; an empty
  // address keeps them. The names serve as keys and have to differ.
  const rows = [
    [t('view.local.customerService.ipAddress'), address || '---'],
    [t('view.local.customerService.deviceModel'), device.uniqueId()],
  ];
  return (
    <FullModal title={t('view.local.customerService.deviceInformation')} onClose={onClose}>
      <ShadowBoxView style={[formStyles.card, styles.card]}>
        {rows.map(([name, value], index) => (
          <Text key={name} style={[styles.row, index > 0 && styles.line]} selectable>
            {`${name}：${value}`}
          </Text>
        ))}
      </ShadowBoxView>
    </FullModal>
  );
}

const styles = StyleSheet.create({
  card: { margin: 15 },
  row: { paddingVertical: 14, fontSize: 14, lineHeight: 20, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  line: { borderTopWidth: 1, borderTopColor: AppTheme.LINE_COLOR },
});
