/*
 * Gives the three levels of the help centre their common look: a title, and below it a card of
 * rows or a notice in its place. The pages own the list and say through `labelOf` and `onPress`
 * what a row reads and where it leads. The body is the same at each level; just the frame around
 * it differs.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { formStyles } from '@/common/components/form/FormPage';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { LowerInset } from '@/common/components/LowerInset';
import { ListEmpty, ListFailed, ListLoading } from '@/common/components/records/ListNotice';
import type { ShownList } from '@/common/components/records/usePagedList';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { TitledPage } from '@/common/components/TitledPage';
import { t } from '@/core/i18n/i18n';
import { playMusic } from '@/core/sound/playSound';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { PageRow } from '../SettingRow';

interface Props<Query, Data, Row> {
  title: string;
  /** Lies deeper in the help centre: a cross leads back. */
  isInner?: boolean;
  /**
   * Brings the rows together with the phase they are in and the call that asks again.
   */
  list: ShownList<Query, Data, Row>;
  labelOf: (row: Row) => string;
  onPress: (row: Row) => void;
}

/** One level of the help centre: a card of rows that lead on. */
export function HelpPage<Query, Data, Row>({
  title,
  isInner = false,
  list,
  labelOf,
  onPress,
}: Props<Query, Data, Row>) {
  const { phase, rows, retry } = list;
  // The order matters: an empty list counts as "nothing there" only once the phase is `shown`.
  // Tested earlier, it would show that notice while the answer is still on its way. Phases other
  // than `failed` and `shown` count as loading.
  const body = () => {
    if (phase === 'failed') return <ListFailed onRetry={() => void retry()} />;
    if (phase !== 'shown') return <ListLoading />;
    if (!rows.length) return <ListEmpty text={t('view.local.helpCenter.nodata')} />;
    return (
      <ScrollView contentContainerStyle={formStyles.page}>
        <ShadowBoxView style={formStyles.card}>
          {rows.map((row, index) => (
            <PageRow
              // biome-ignore lint/suspicious/noArrayIndexKey: the rows come once and stay as they are
              key={index}
              label={labelOf(row)}
              hasLine={index > 0}
              onPress={() => {
                // The sound is started and not waited for, so the next page opens without delay.
                void playMusic('normal');
                onPress(row);
              }}
            />
          ))}
        </ShadowBoxView>
        <LowerInset />
      </ScrollView>
    );
  };
  // The first level sits in the app's usual titled page, while the inner ones draw a frame of
  // their own.
  if (!isInner) return <TitledPage title={title}>{body()}</TitledPage>;
  // The header swaps the arrow for a cross and is transparent, so the page's gradient runs on
  // behind it; its icon is therefore dark unless the look is a dark one.
  return (
    <View style={styles.page}>
      <NavHeader transparent backButton={false} closeButton darkIcon={!AppTheme.DARKCOLOR}>
        <Text style={styles.title} numberOfLines={1} role="heading">
          {title}
        </Text>
      </NavHeader>
      {body()}
    </View>
  );
}

/**
 * The gradient is spread into the style and fills the whole page, header included, as `flex: 1`
 * stretches the view over the screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) },
  title: { fontSize: 18, textAlign: 'center', color: onPage(AppTheme.HELPER_FONT_COLOR) },
});
