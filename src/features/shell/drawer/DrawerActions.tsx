/*
 * Draws the two buttons for paying in and for recycling. Recycling can outlast the menu, so its
 * promise is kept in the module: it refuses a second start, and tells a newly mounted menu whether
 * to turn the icon. The promise is dropped when it is answered or when the session ends, whichever
 * comes first, and the outcome is announced only to the member who asked.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { moneyNotice } from '@/common/components/modal/moneyNotice';
import { useRightDrawer } from '@/common/components/rightDrawer';
import { TurningIcon } from '@/common/components/TurningIcon';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { openSaving } from '@/core/navigation/openSaving';
import { UIMacro } from '@/core/screenMetrics';
import { session } from '@/core/session';
import { playMusic } from '@/core/sound/playSound';
import { type BalanceOutcome, balance } from '@/store/balance';
import { drawerLook } from './drawerLook';

/** The menu is drawn anew each time it opens; what was begun in it goes on. */
let collecting: Promise<BalanceOutcome> | undefined;

/** The two ways to money in the main wallet: pay in, or collect it from the games. */
export function DrawerActions() {
  const { closeRightDrawer } = useRightDrawer();
  const language = useLanguage();
  // A menu opened while a recycling runs starts with its icon turning.
  const [isRecycling, setRecycling] = useState(collecting !== undefined);
  // The call that began the recycling may belong to a menu that is gone, and sets only that one's
  // state. This one has to wait for the promise itself.
  useEffect(() => {
    void collecting?.then(() => setRecycling(false));
  }, []);

  const deposit = () => {
    closeRightDrawer();
    openSaving();
  };
  const recycle = async () => {
    if (collecting) return;
    // Taken before the wait, to tell afterwards whether the session is still the same.
    const sameMember = session.mark();
    setRecycling(true);
    const own = balance.recycle();
    // Set before the first `await`, so a second tap finds it at once; `isRecycling` would change
    // only with the next render.
    collecting = own;
    const end = () => {
      // Can run twice. If the session ends and the next member starts a recycling, the late answer
      // to the first calls this again, and the comparison keeps it from dropping the newer
      // promise.
      if (collecting === own) collecting = undefined;
    };
    // The next member's button doesn't wait for this one's money.
    session.keep(end);
    const outcome = await own;
    end();
    setRecycling(false);
    // The state is reset in any case, but a changed member or a running game gets neither sound
    // nor notice.
    if (!sameMember() || session.isInGame) return;
    if (outcome.kind === 'done') void playMusic('saving');
    moneyNotice(outcome, {
      done: t('view.container.drawer.recyclingSuccess'),
      failed: t('view.container.drawer.recoveryFailure'),
    });
  };
  return (
    <View style={[styles.bar, { paddingHorizontal: language === 'zh-CN' ? 20 : 10 }]}>
      <Action text={t('view.local.home.rightSidebar.deposit')} isWhole onPress={deposit}>
        <Image source={require('@/images/drawer/cash.webp')} style={styles.icon} />
      </Action>
      <Action text={t('view.local.home.rightSidebar.oneKeyRecycling')} onPress={() => void recycle()}>
        <TurningIcon
          source={require('@/images/drawer/refresh.webp')}
          style={styles.icon}
          isTurning={isRecycling}
        />
      </Action>
    </View>
  );
}

interface ActionProps {
  text: string;
  /** A single word, which never breaks: the other text has to. */
  isWhole?: boolean;
  onPress: () => void;
  children: ReactNode;
}

function Action({ text, isWhole, onPress, children }: ActionProps) {
  const press = () => {
    void playMusic();
    onPress();
  };
  // `whole` comes after `action`, so its `flexShrink` of 0 beats the 1: in a narrow bar the other
  // button gives way and breaks its text.
  return (
    <AppPressable
      style={[styles.action, isWhole && styles.whole]}
      onPress={press}
      hitSlop={{ top: 5, bottom: 5 }}
    >
      {children}
      <Text style={styles.text} numberOfLines={3}>
        {text}
      </Text>
    </AppPressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    minWidth: 215 * UIMacro.WIDTH_PERCENT,
    minHeight: 35,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 5,
    borderRadius: 18,
    backgroundColor: drawerLook.button,
  },
  action: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  whole: { flexShrink: 0 },
  icon: { width: 18, height: 18, tintColor: drawerLook.text },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: drawerLook.text },
});
