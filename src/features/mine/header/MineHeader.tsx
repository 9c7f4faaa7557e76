/*
 * Draws the bar with the inbox on the left and customer service and settings on the right. Each
 * button sends its press through handleItemClick, together with its needLogin flag. The number of
 * unread messages comes from the caller and appears twice, in the bubble and in the label read
 * aloud.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { openCustomerService } from '@/common/tools/openCustomerService';
import { t } from '@/core/i18n/i18n';
import { BRAND_INK } from '@/theme/ink';
import { useMineController } from '../MineContext';
import { handleItemClick } from '../MineMenuItem';

/**
 * From this number on, the bubble shows the limit with a plus instead of the count.
 */
const MOST = 99;

/** Inbox, customer service and settings. */
export function MineHeader({ messagesUnread }: { messagesUnread: number }) {
  const { history, redux } = useMineController();
  // 98 stays 98, while 99 and 250 both become '99+'. 0 stays a number and is falsy, which leaves
  // out the bubble as well as the number in the label.
  const unread = messagesUnread >= MOST ? `${MOST}+` : messagesUnread;
  // Not its tab, which has no way back, and on these sites no place in the bar either.
  const openService = () =>
    void openCustomerService(() => history.push('customerServicePage', { isBack: true }));
  // The service button depends on showSquare; the inbox and the settings are there regardless.
  return (
    <View style={styles.bar}>
      <BarButton
        icon={require('@/images/mine/header_icon_mail.webp')}
        label={`${t('view.local.inbox.mainTitle')}${unread ? ` ${unread}` : ''}`}
        needLogin
        onClick={() => history.push('inbox')}
      >
        {unread ? <Text style={styles.bubble}>{unread}</Text> : null}
      </BarButton>
      <View style={styles.right}>
        {redux.config.showSquare ? (
          <BarButton
            icon={require('@/images/mine/icon_contact.webp')}
            label={t('view.local.home.service')}
            onClick={openService}
          />
        ) : null}
        <BarButton
          icon={require('@/images/mine/header_icon_setting.webp')}
          label={t('view.local.settingPage.setUp')}
          onClick={() => history.push('settingPage')}
        />
      </View>
    </View>
  );
}

interface ButtonProps {
  icon: ImageSourcePropType;
  label: string;
  /**
   * Off unless given; here only the inbox asks for it.
   */
  needLogin?: boolean;
  onClick: () => void;
  /**
   * Drawn after the icon and so on top of it, as the unread bubble is.
   */
  children?: React.ReactNode;
}

/**
 * Presses do not call onClick directly: handleItemClick gets it along with needLogin, so a new
 * button should be built from this one too.
 */
function BarButton({ icon, label, needLogin = false, onClick, children }: ButtonProps) {
  return (
    <AppPressable
      style={styles.button}
      onPress={() => handleItemClick({ needLogin, onClick })}
      aria-label={label}
    >
      <Image source={icon} style={styles.icon} />
      {children}
    </AppPressable>
  );
}

/**
 * In a button of 44 an icon of 20 has 12 free on each side, which is what the margin of -12 takes
 * back. The icon spans 12 to 32, so a bubble at 24 covers its right part.
 */
const styles = StyleSheet.create({
  // Its buttons are wider than their icons, which stand in line with what is below.
  bar: { height: 44, marginHorizontal: -12, flexDirection: 'row', justifyContent: 'space-between' },
  right: { flexDirection: 'row' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20, tintColor: BRAND_INK },
  bubble: {
    position: 'absolute',
    top: 5,
    left: 24,
    minWidth: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 10,
    lineHeight: 16,
    fontWeight: '600',
    color: '#fff',
    backgroundColor: '#e02f3c',
  },
});
