/*
 * Lays out the header of customer service: a centred title of one line and, where the caller hands
 * in `onInfo`, a bordered button at the right. Without `onInfo` the title stands alone, and
 * `hasBack` goes straight to `NavHeader` as its back button.
 */
import { StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { NavHeader } from '@/common/components/header/NavHeader';
import { t } from '@/core/i18n/i18n';
import { HEADER_INK } from '@/theme/ink';

interface Props {
  hasBack: boolean;
  /** Shows what support needs to know of the phone. */
  onInfo?: () => void;
}

export function ServiceHeader({ hasBack, onInfo }: Props) {
  return (
    <NavHeader backButton={hasBack}>
      <Text style={styles.title} numberOfLines={1} role="heading">
        {t('view.local.customerService.customer')}
      </Text>
      {onInfo ? (
        <AppPressable style={styles.button} onPress={onInfo} hitSlop={10}>
          <Text style={styles.label} numberOfLines={2}>
            {t('view.local.customerService.deviceInformation')}
          </Text>
        </AppPressable>
      ) : null}
    </NavHeader>
  );
}

/**
 * The button is taken out of the flow, so the title stays centred whether it is there or not. Its
 * width stops at 90, hence two small lines for the label.
 */
const styles = StyleSheet.create({
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
  button: {
    position: 'absolute',
    right: 0,
    maxWidth: 90,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: HEADER_INK,
  },
  label: { fontSize: 11, lineHeight: 14, textAlign: 'center', color: HEADER_INK },
});
