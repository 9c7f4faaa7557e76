import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { ListRow } from '@/common/components/ListRow';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { onCopy } from '../payment/onCopy';

interface Props {
  title: string;
  value?: string | number;
  /** The sum that matters most to the member. */
  isMain?: boolean;
  /** The value counts diamonds. */
  hasDiamond?: boolean;
  /** A button copies the value. */
  canCopy?: boolean;
  /** Longer values are cut there. */
  lines?: number;
  hideLine?: boolean;
}

/** One line of an order, as the member reads it before confirming it. */
export function OrderRow({
  title,
  value = '',
  isMain = false,
  hasDiamond = false,
  canCopy = false,
  lines = 2,
  hideLine,
}: Props) {
  return (
    <ListRow title={<Text style={styles.title}>{title}</Text>} hideLine={hideLine}>
      <View style={styles.value}>
        {hasDiamond ? (
          <Image source={require('@/images/wallet/diamond.webp')} style={styles.diamond} />
        ) : null}
        <Text style={[styles.text, isMain && styles.main]} numberOfLines={lines} selectable>
          {value}
        </Text>
        {canCopy ? <CopyButton text={String(value)} /> : null}
      </View>
    </ListRow>
  );
}

/** Copies a text that stands beside it. */
export function CopyButton({ text }: { text: string }) {
  return (
    <RowButton
      text={t('view.local.deposit.deposit.depositDetail.copyText')}
      onPress={() => void onCopy(text)}
    />
  );
}

/** A small button in a row. */
export function RowButton({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <AppPressable style={styles.button} onPress={onPress} hitSlop={8}>
      <Text style={styles.buttonText}>{text}</Text>
    </AppPressable>
  );
}

const ACCENT = onPage(AppTheme.OUTSTAND_FONT_COLOR);

const styles = StyleSheet.create({
  title: { maxWidth: '55%', fontSize: 14, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  // An address is one long word: without a least width it breaks where the row ends.
  text: {
    flexShrink: 1,
    minWidth: 0,
    fontSize: 14,
    textAlign: 'right',
    color: onPage(AppTheme.MAIN_TXT_COLOR),
  },
  main: { fontSize: 17, fontWeight: 'bold', color: ACCENT },
  diamond: { width: 16, height: 16 },
  button: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: ACCENT,
  },
  buttonText: { fontSize: 12, color: ACCENT },
});
