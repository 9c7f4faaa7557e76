import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModal } from '@/common/components/modal/AppModal';
import type { ScreenProps } from '@/containers/createContainer';
import { SignContainer } from '@/containers/shellContainers';
import { UIMacro } from '@/core/screenMetrics';
import { lowerCorners } from '../popupLook';
import { usePopup } from '../usePopup';
import { SignFooter } from './SignFooter';
import { SignGrid } from './SignGrid';
import { SignHeader } from './SignHeader';
import { SignRulesView } from './SignRulesView';
import { SignSuccess } from './SignSuccess';
import { useDailySign } from './useDailySign';

interface Point {
  x: number;
  y: number;
}

interface Host {
  /** The panel comes by itself, to those who have not signed in today. Otherwise it shows while it is mounted. */
  fromHomePage?: boolean;
  /** The member has closed the panel. */
  callBack?: () => void;
  /** Where the colours of the sign button begin and end, as shares of its sides. */
  direction?: { start: Point; end: Point };
  /** Gives the sign button corners in place of round ends. */
  isRound?: boolean;
}

export type SignStore = ScreenProps<typeof SignContainer, Host>['store'];

/** The daily sign-in: a reward for each day, more for days in a row, and gifts for many of them. */
function SignPanel({ store }: ScreenProps<typeof SignContainer, Host>) {
  const sign = useDailySign(store);
  const [showsRules, setShowsRules] = useState(false);
  const isShown = usePopup(
    store.fromHomePage ? 'dailySignOffer' : 'dailySign',
    store.fromHomePage ? sign.isOffered : true,
  );
  if (!isShown) return null;
  const { detail, won } = sign;
  return (
    <AppModal
      header={<SignHeader detail={detail} />}
      closeIcon
      closeOnMask
      onClose={sign.close}
      innerStyle={styles.box}
    >
      <View style={styles.panel}>
        {showsRules ? (
          <SignRulesView contentHtml={detail?.rules ?? ''} />
        ) : won ? (
          <SignSuccess won={won} />
        ) : (
          <SignGrid signDetailData={detail} onTotalSign={sign.claimGift} />
        )}
        <SignFooter
          isSigned={sign.isLogin && detail?.continueSign === false}
          isDisabled={!sign.maySign}
          direction={store.direction}
          isRound={store.isRound}
          onSign={() => void sign.sign()}
          onBack={showsRules ? () => setShowsRules(false) : won && sign.forgetWon}
          onRules={showsRules || !detail?.rules ? undefined : () => setShowsRules(true)}
        />
      </View>
    </AppModal>
  );
}

export const SignView = SignContainer<Host>(SignPanel);

const styles = StyleSheet.create({
  box: { backgroundColor: 'transparent' },
  panel: {
    paddingTop: 14 * UIMacro.WIDTH_PERCENT,
    paddingBottom: 16 * UIMacro.WIDTH_PERCENT,
    backgroundColor: '#fff',
    ...lowerCorners,
  },
});
