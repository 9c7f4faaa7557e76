/*
 * Draws the audit table piece by piece: `AuditTitles` makes the heading, `AuditRow` makes one
 * deposit. Both lay their cells out with the same `cell` style, which keeps titles and values in
 * line while the table scrolls sideways. The exported height and width tell the list how much room
 * a row and the whole table take, so they have to agree with the styles here.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { AuditEntry } from '@/api/deposit';
import type { Amount } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { stringFromTimestampWithHms } from '@/common/tools/formatDate';
import { formatMoney } from '@/common/tools/formatMoney';
import { toDecimal } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { screenWidth } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

/**
 * Two columns fill the screen. On a screen 360 wide a column takes 180, and the seven of them make
 * a table of 1260.
 */
const COLUMN = screenWidth / 2;
/**
 * Room for three text lines of 18, which make 54. The list is given this number as its row height,
 * so a row must not grow with its content.
 */
export const ROW_HEIGHT = 57;

/**
 * The order has to match that of `cells` in `AuditRow`, since only the position ties a value to
 * its title. Each name is also the end of a translation key.
 */
const TITLES = [
  { name: 'depositTime' },
  { name: 'depositAmount' },
  { name: 'depositCheckPoint', isExplained: true },
  { name: 'administrativeCosts' },
  { name: 'preferentialAmount' },
  { name: 'preferentialPoint', isExplained: true },
  { name: 'discountDeducted' },
] as const;

export const TABLE_WIDTH = COLUMN * TITLES.length;

/** `onExplain` is given the title of a column that needs an explanation. */
export function AuditTitles({ onExplain }: { onExplain: (title: string) => void }) {
  return (
    <View style={styles.titles}>
      {TITLES.map((column) => {
        const title = t(`view.local.deposit.audit.${column.name}`);
        // Only some entries carry `isExplained`, so its presence is tested rather than its value.
        // Such a column gets a pressable title with a question mark, the others a plain one.
        if (!('isExplained' in column)) {
          return (
            <View key={column.name} style={styles.cell}>
              <Text style={styles.title}>{title}</Text>
            </View>
          );
        }
        return (
          <AppPressable key={column.name} style={styles.cell} onPress={() => onExplain(title)}>
            <Text style={styles.title}>{title}</Text>
            <Image
              source={require('@/images/wallet/question.webp')}
              style={styles.question}
              tintColor={INK}
            />
          </AppPressable>
        );
      })}
    </View>
  );
}

/** Two long sums take two lines: they may part behind the stroke, and only there. */
const point = (reached?: Amount, wanted?: Amount) => `${formatMoney(reached)}/\u200b${formatMoney(wanted)}`;

function Fee({ fee }: { fee?: Amount }) {
  // Compared as a decimal, so 0 and '0.00' both count as passed. If there is no decimal to
  // compare, this is undefined and the fee goes to `formatMoney`.
  const isPassed = toDecimal(fee)?.eq(0);
  return (
    <Text style={[styles.text, isPassed && styles.passed]}>
      {isPassed ? t('view.local.deposit.audit.pass') : formatMoney(fee)}
    </Text>
  );
}

/** One deposit with its offer. */
export function AuditRow({ entry, timezone }: { entry: AuditEntry; timezone?: string }) {
  const { createTime, rechargeAmount } = entry;
  // The text is parted at its space: '2024-03-10 07:30:00' gives the day and the time for two
  // lines. Without a `createTime` both stay undefined and the cell is blank.
  const [day, time] = createTime ? stringFromTimestampWithHms(createTime, timezone).split(' ') : [];
  const cells = [
    <Text key="time" style={styles.text}>
      {day}
      {'\n'}
      {time}
    </Text>,
    <Text key="amount" style={styles.text}>
      {toDecimal(rechargeAmount)?.eq(0) ? '--' : formatMoney(rechargeAmount)}
    </Text>,
    <Text key="audit" style={styles.text}>
      {point(entry.rechargeRemindAudit, entry.rechargeAudit)}
    </Text>,
    <Fee key="fee" fee={entry.rechargeFee} />,
    <Text key="offer" style={styles.text}>
      {formatMoney(entry.favorableAmount)}
    </Text>,
    <Text key="offerAudit" style={styles.text}>
      {point(entry.favorableRemindAudit, entry.favorableAudit)}
    </Text>,
    <Fee key="offerFee" fee={entry.favorableFee} />,
  ];
  // The key of each text is reused for the cell around it, so the keys in `cells` have to stay
  // distinct.
  return (
    <View style={styles.row}>
      {cells.map((cell) => (
        <View key={cell.key} style={styles.cell}>
          {cell}
        </View>
      ))}
    </View>
  );
}

/**
 * Has to stand above `styles`, which reads it while the module loads. The components further up
 * read it only when they are drawn.
 */
const INK = onPage(AppTheme.MAIN_TXT_COLOR);

const styles = StyleSheet.create({
  titles: { height: 45, flexDirection: 'row', backgroundColor: AppTheme.MINOR_BG_COLOR },
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppTheme.LINE_COLOR,
  },
  cell: {
    width: COLUMN,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 8,
  },
  title: { flexShrink: 1, fontSize: 14, textAlign: 'center', color: INK },
  question: { width: 14, height: 14 },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 18, textAlign: 'center', color: INK },
  passed: { color: onPage('#2A9C00') },
});
