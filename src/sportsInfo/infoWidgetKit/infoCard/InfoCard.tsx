import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { useHistory } from '@/core/navigation/useHistory';
import { changeOpacity } from '@/theme/changeOpacity';
import { BrokeNewsContainer } from '../../request/infoContainers';
import type { SchemeRecord } from '../../request/records';
import { useIsLogin } from '../../signIn';
import { theme } from '../../theme/infoTheme';
import { InfoCardExpert } from './InfoCardExpert';
import { InfoCardFooter } from './InfoCardFooter';
import { InfoCardMatch } from './InfoCardMatch';
import { InfoCardScheme } from './InfoCardScheme';

/** Which rows a card has, by where it stands. */
const KINDS = {
  /** Among the tips of many experts. */
  list: { hasExpert: true, hasScheme: true, canOpen: true },
  /** At the head of the tip's own page. */
  head: { hasExpert: true, hasScheme: false, canOpen: false },
  /** On the page of its expert. */
  own: { hasExpert: false, hasScheme: true, canOpen: true },
} as const;

interface Props {
  data: SchemeRecord;
  type?: keyof typeof KINDS;
  /** Among tips that have ended: the result stands beside the title. */
  isHistory?: boolean;
}

/** An expert's tip with the matches that it covers. */
export function InfoCard({ data, type = 'list', isHistory }: Props) {
  const { hasExpert, hasScheme, canOpen } = KINDS[type];
  const isLogin = useIsLogin();
  const history = useHistory();
  const open = () => {
    void BrokeNewsContainer.store.getReadSchemeInfo({ schemeInfoId: data.id }, { isBackground: true });
    history.push('program', { id: data.id });
  };
  const onOpen = canOpen && isLogin ? open : undefined;
  const isHot = type === 'own' && data.hotStatus === 1;
  return (
    <View style={[styles.card, isHot && styles.belowCorner]}>
      {isHot ? (
        <View style={styles.corner}>
          <Text style={styles.hot}>{t('view.info.common.hot')}</Text>
        </View>
      ) : null}
      {hasExpert ? <InfoCardExpert data={data} isHead={type === 'head'} /> : null}
      {hasScheme ? <InfoCardScheme data={data} isHistory={isHistory} onOpen={onOpen} /> : null}
      {data.messageMatchList?.map((match, index) => (
        <InfoCardMatch
          // biome-ignore lint/suspicious/noArrayIndexKey: a tip may name one match twice
          key={index}
          match={match}
          canOpen={canOpen}
          hasEnded={Number(data.result) > 0}
          onOpenScheme={onOpen}
        />
      ))}
      {hasScheme ? <InfoCardFooter data={data} onOpen={onOpen} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 14,
    paddingVertical: 12,
    gap: 10,
    borderRadius: 14,
    backgroundColor: theme.themes_17,
  },
  belowCorner: { paddingTop: 30 },
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderTopLeftRadius: 14,
    borderBottomRightRadius: 14,
    backgroundColor: changeOpacity(theme.themes_12, 0.2),
  },
  hot: { fontSize: 12, color: theme.themes_12 },
});
