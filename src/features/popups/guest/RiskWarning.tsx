/*
 * Draws the body of the warning for guests: scrolling texts with a box that silences the warning
 * for today, and two buttons that stay in place below them. One button copies the account name,
 * the other has the host close the warning and leads to the upgrade. The box writes to the cache
 * on each tap, so the choice doesn't depend on how the warning is closed. Button colours and some
 * of the layout come from the theme.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { DialogButton } from '@/common/components/modal/DialogButton';
import { dayMark } from '@/common/tools/dayMark';
import { CacheTool } from '@/core/cache/CacheTool';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { UIMacro } from '@/core/screenMetrics';
import { themeStyles } from '@/core/themeStyles';
import { copyText } from '@/platform/clipboard';
import { AppTheme } from '@/theme/AppTheme';
import { NotTodayBox } from '../NotTodayBox';
import { lowerCorners } from '../popupLook';
import { openUpgrade } from './openUpgrade';

interface Props {
  user: { username: string };
  /** The guest goes to register: the host closes the warning. */
  onRegister: () => void;
}

/** The site puts this in front of the name that the guest knows. */
const PREFIX = 3;

/**
 * The copied name is shorter than `username`: 'abcguest1' is copied as 'guest1'. `copyText`
 * answers whether it worked, and the guest is told either way.
 */
async function copyAccount(username: string): Promise<void> {
  if (await copyText(username.slice(PREFIX))) AppToast.success(t('view.local.tourist.copySuccess'), 2);
  else AppToast.error(t('view.local.common.operatedFail'));
}

/** Tells guests that the money of a lost guest account is lost, and what they can do about it. */
export function RiskWarning({ user, onRegister }: Props) {
  const [isRemember, setRemember] = useState(false);
  const selectShowOneTimes = () => {
    // `isRemember` still holds the state before the tap: ticking writes today's mark and unticking
    // overwrites it. `GuestWarningPopup` reads the same key before it reminds a guest.
    void CacheTool.set('showOneTimes', isRemember ? '' : dayMark());
    setRemember(!isRemember);
  };
  return (
    <View style={styles.panel}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={require('@/images/tourist/warning.webp')} style={styles.head} />
        <Text style={styles.text}>{`${t('view.local.tourist.risk')}${t('view.local.tourist.guest')}:`}</Text>
        <Text style={styles.text}>{t('view.local.tourist.riskContent')}</Text>
        <Text style={styles.text}>{t('view.local.tourist.riskSubTitle')}</Text>
        <Text style={styles.text}>{t('view.local.tourist.riskSubTitle0')}</Text>
        <NotTodayBox
          text={t('view.local.tourist.absent')}
          isOn={isRemember}
          onToggle={selectShowOneTimes}
          style={[styles.box, risk.todayBtnContainer]}
        />
      </ScrollView>
      <View style={styles.buttons}>
        <DialogButton
          text={t('view.local.tourist.riskTitle')}
          onPress={() => void copyAccount(user.username)}
          fill={RISKWARNINGTHEMES ? SECTION_COLOR : PRIMARY_BTN}
          style={[styles.button, risk.buttonBottom]}
          textStyle={[styles.buttonText, risk.bottomBtnText]}
        />
        <DialogButton
          text={t('view.local.tourist.account')}
          onPress={() => {
            // The host is told first, so that the warning is on its way out when the upgrade
            // opens.
            onRegister();
            openUpgrade();
          }}
          fill={RISKWARNINGTHEMES ? NAV_COLORS : PRIMARY_BTN}
          style={[styles.button, risk.button]}
          textStyle={styles.buttonText}
        />
      </View>
    </View>
  );
}

const risk = themeStyles.riskBtnStyle;
/**
 * `RISKWARNINGTHEMES` gives the two buttons fills of their own; without it both take
 * `PRIMARY_BTN`.
 */
const { RISKWARNINGTHEMES, NAV_COLORS, PRIMARY_BTN, SECTION_COLOR } = AppTheme;

/**
 * Side by side, two halves and the gap of 10 are more than the row holds, and `flexShrink` lets
 * both buttons give way evenly. Their height grows with the screen but never falls below 45: a
 * factor of 0.8 would give 36, so 45 is used, while 1.2 gives 54.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, overflow: 'hidden', backgroundColor: '#fff', ...lowerCorners },
  content: { padding: 20, paddingBottom: 10 },
  head: { width: 132, height: 92, marginBottom: 10, alignSelf: 'center' },
  text: { fontSize: 15, lineHeight: 25, color: '#333' },
  box: { marginTop: 7 },
  buttons: {
    flexDirection: risk.buttonViewStyle?.flexDirection ?? 'row',
    gap: 10,
    marginHorizontal: risk.buttonViewStyle?.marginHorizontal ?? 12,
    marginTop: 8,
    marginBottom: 15,
  },
  button: {
    width: '50%',
    flexShrink: 1,
    height: Math.max(45, 45 * UIMacro.HEIGHT_PERCENT),
  },
  buttonText: { fontSize: 15, fontWeight: 'bold' },
});
